import { AppState } from 'react-native';

import { onAppStateChange } from '.';

test('the script engine is asked for many days before anybody hears that the app is back', () => {
  const days = new Set<number>();
  jest.spyOn(Date.prototype, 'getHours').mockImplementation(function (this: Date) {
    return days.add(Math.floor(this.getTime() / 86_400_000)).size;
  });
  let known = 0;
  onAppStateChange(() => void (known = days.size));
  for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('active');
  expect(known).toBeGreaterThan(50);
});
