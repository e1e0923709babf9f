import { pushContactsModule as native } from '@/device/pushContacts';

/** True when the value can go on; else the warning says what is missing. */
function given(value: unknown, what: string): boolean {
  const empty =
    value == null ||
    (typeof value === 'string' && value.trim() === '') ||
    (typeof value === 'object' && Object.keys(value).length === 0);
  if (empty) console.warn(`SFMC: ${what} cannot be empty`);
  return !empty;
}

/** The marketing cloud's contact of this device. Does nothing in a build without its module. */
export const MarketingCloudService = {
  setContactKey(key: string) {
    if (given(key, 'ContactKey')) native?.setContactKey(key);
  },
  setProfileAttribute(key: string, value: string) {
    if (given(key, 'Attribute key')) native?.setProfileAttribute(key, value);
  },
  setProfileAttributes(attributes: Record<string, string>) {
    if (given(attributes, 'Attributes')) native?.setProfileAttributes(attributes);
  },
  addTag(tag: string) {
    if (given(tag, 'Tag')) native?.addTag(tag);
  },
  addTags(tags: string[]) {
    if (given(tags, 'Tags array')) native?.addTags(tags);
  },
  removeTag(tag: string) {
    if (given(tag, 'Tag')) native?.removeTag(tag);
  },
  clearProfileAttribute(key: string) {
    if (given(key, 'Attribute key')) native?.clearProfileAttribute(key);
  },
  registerContact(key: string, attributes?: Record<string, string>, tags?: string[]) {
    if (given(key, 'ContactKey')) native?.registerContact(key, attributes ?? null, tags ?? null);
  },
};
