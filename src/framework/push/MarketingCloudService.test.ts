/*
 * Puts two mocks in place of the native module and checks what the service passes on: missing
 * attributes arrive as null, while an empty key or list of tags ends in a warning.
 */
import { pushContactsModule } from '@/device/pushContacts';

import { MarketingCloudService } from './MarketingCloudService';

jest.mock('@/device/pushContacts', () => ({
  pushContactsModule: { registerContact: jest.fn(), addTags: jest.fn() },
}));

test('a contact is registered with an explicit nothing for what it lacks', () => {
  MarketingCloudService.registerContact('1032456789', undefined, ['id']);
  expect(pushContactsModule!.registerContact).toHaveBeenCalledWith('1032456789', null, ['id']);
});

test('nothing is sent without a contact key or a tag', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Two spaces count as empty, because the check trims a string first.
  MarketingCloudService.registerContact('  ', { FirstName: 'Ana' });
  MarketingCloudService.addTags([]);
  expect(warn.mock.calls).toEqual([
    ['SFMC: ContactKey cannot be empty'],
    ['SFMC: Tags array cannot be empty'],
  ]);
  expect(pushContactsModule!.addTags).not.toHaveBeenCalled();
});
