import { handler } from '../hooks/handler';
import { fetcher } from './fetcher';
import type { ProviderRecord } from './types';

/** The app's own commerce provider: hook templates against the commerce account. */
export const localProvider: ProviderRecord = {
  locale: 'es-CO',
  fetcher,
  hooks: { useOmniHook: handler },
};
