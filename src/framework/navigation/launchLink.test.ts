import { launchUrl, onUrl } from '@/device/links';

import { listenForEarlyLinks, readLaunchLink, takeLaunchLink } from './launchLink';

jest.mock('@/device/links', () => ({ launchUrl: jest.fn(), onUrl: jest.fn() }));

test('a link that comes before the navigation takes the place of the one that launched the app, once', async () => {
  const endListening = jest.fn();
  jest.mocked(onUrl).mockReturnValue(endListening);
  jest.mocked(launchUrl).mockResolvedValue('norvanta://home');
  listenForEarlyLinks();
  jest.mocked(onUrl).mock.lastCall![0]('norvanta://product/panela/p');
  await readLaunchLink();
  expect(endListening).not.toHaveBeenCalled();
  expect(takeLaunchLink()).toBe('norvanta://product/panela/p');
  // From now on the navigation itself listens to links.
  expect(endListening).toHaveBeenCalled();
  await readLaunchLink();
  expect(takeLaunchLink()).toBeNull();

  // Android has ended the screen alone, and a link draws it anew.
  listenForEarlyLinks();
  await readLaunchLink();
  expect(takeLaunchLink()).toBe('norvanta://home');
});
