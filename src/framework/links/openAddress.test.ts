import { openUrl } from '@/device/links';

import { isAddress, openAddress } from './openAddress';

jest.mock('@/device/links', () => ({ openUrl: jest.fn(async () => {}) }));

test.each(['https://example.co/a', 'tel:+57601', 'mailto:a@example.co', 'goBack', '/javascript:1'])(
  'opens %s as it stands',
  async (address) => {
    await openAddress(address);
    expect(openUrl).toHaveBeenLastCalledWith(address);
  },
);

test('opens an address that was copied with blanks', async () => {
  expect(isAddress(' https://example.co/a')).toBe(true);
  await openAddress(' https://example.co/a\n');
  expect(openUrl).toHaveBeenLastCalledWith('https://example.co/a');
});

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
