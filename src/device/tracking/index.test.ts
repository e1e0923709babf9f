import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState, type AppStateStatus } from 'react-native';

import { requestTracking } from '.';

jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: jest.fn(async () => {}),
}));

test('the question waits until the app is in front again', async () => {
  let tell: (state: AppStateStatus) => void;
  const remove = jest.fn();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener;
    return { remove };
  });
  AppState.currentState = 'inactive';
  const asking = requestTracking();
  tell!('background');
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();
  tell!('active');
  await asking;
  expect(requestTrackingPermissionsAsync).toHaveBeenCalledTimes(1);
  expect(remove).toHaveBeenCalledTimes(1);
});
