/*
 * Sends a failure's message to the store server, with the attributes gathered since the page
 * loaded; a later value replaces an earlier one of the same name.
 */
import { tellStoreServer } from '../storeServerReports';
import type { CrashReporter } from './types';

export type { CrashReporter } from './types';

let attributes = {};

export const crashReporter: CrashReporter = {
  async setAttributes(added) {
    attributes = { ...attributes, ...added };
  },
  async recordError({ message }) {
    tellStoreServer('crash', { message, attributes });
  },
};
