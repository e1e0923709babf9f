import { openUrl } from '@/device/links';

import { openAddress } from './openAddress';

jest.mock('@/device/links', () => ({ openUrl: jest.fn(async () => {}) }));

test.each(['https://example.co/a', 'tel:+57601', 'mailto:a@example.co', 'goBack', '/javascript:1'])(
  'opens %s as it stands',
  async (address) => {
    await openAddress(address);
    expect(openUrl).toHaveBeenLastCalledWith(address);
  },
);

test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  '\u0001javascript:alert(1)',
  'data:text/html,x',
  'file:///etc/passwd',
])('refuses %j', async (address) => {
  jest.mocked(openUrl).mockClear();
  await expect(openAddress(address)).rejects.toThrow();
  expect(openUrl).not.toHaveBeenCalled();
});
