import { initialMessage } from '.';

const mockTapped = jest.fn();
jest.mock('../settings', () => ({ settings: { NORVANTA_FIREBASE: 'true' } }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => {},
  getInitialNotification: async () => ({ messageId: mockTapped(), data: { slug: 'arepas' } }),
}));

test('a message opens once, though its tap is told again when the app is started anew', async () => {
  const opened = [];
  for (const id of ['first', 'second', 'first', undefined, undefined]) {
    mockTapped.mockReturnValue(id);
    opened.push((await initialMessage())?.data?.slug);
  }
  expect(opened).toEqual(['arepas', 'arepas', undefined, 'arepas', 'arepas']);
});
