const app = { preset: 'jest-expo', setupFiles: ['<rootDir>/jest.setup.js'] };

/** Two kinds of code, two environments: the app as on a phone, the store server as on Node. */
module.exports = {
  // Only for what hangs. On a new machine the first test of a file waits until what it draws is compiled.
  testTimeout: 5 * 60_000,
  projects: [
    { displayName: 'app', ...app, roots: ['<rootDir>/src'] },
    { displayName: 'content', ...app, roots: ['<rootDir>/tests/content'] },
    { displayName: 'cart', ...app, roots: ['<rootDir>/tests/cart'] },
    {
      displayName: 'store',
      testEnvironment: 'node',
      roots: ['<rootDir>/store-server'],
      transform: { '\\.tsx?$': 'babel-jest' },
    },
  ],
};
