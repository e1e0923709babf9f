/** Two kinds of code, two environments: the app as on a phone, the store server as on Node. */
module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      roots: ['<rootDir>/src'],
      setupFiles: ['<rootDir>/jest.setup.js'],
    },
    {
      displayName: 'store',
      testEnvironment: 'node',
      roots: ['<rootDir>/store-server'],
      transform: { '\\.tsx?$': 'babel-jest' },
    },
  ],
};
