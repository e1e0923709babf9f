import { storeBeside } from './storeBeside';

test.each([
  ['http://10.0.2.2:8081/index.bundle?platform=android', 'http://10.0.2.2:4000'],
  ['file:///data/app/index.android.bundle', 'http://localhost:4000'],
  [null, 'http://localhost:4000'],
])('an app loaded from %s looks for the store at %s', (codeUrl, url) => {
  expect(storeBeside(codeUrl)).toBe(url);
});
