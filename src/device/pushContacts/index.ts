import { NativeModules } from 'react-native';

/** The native marketing-cloud module of the build. */
interface PushContactsModule {
  setContactKey(key: string): void;
  setProfileAttribute(key: string, value: string): void;
  setProfileAttributes(attributes: Record<string, string>): void;
  addTag(tag: string): void;
  addTags(tags: string[]): void;
  removeTag(tag: string): void;
  clearProfileAttribute(key: string): void;
  registerContact(
    key: string,
    attributes: Record<string, string> | null,
    tags: string[] | null,
  ): void;
}

/** The native marketing-cloud module; absent in a build without it. */
export const pushContactsModule: PushContactsModule | undefined = NativeModules.SFMCModule;
