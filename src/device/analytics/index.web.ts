import { tellStoreServer } from '../storeServerReports';

export async function logAnalyticsEvent(
  name: string,
  values: Record<string, unknown>,
): Promise<void> {
  tellStoreServer('analytics', { name, values });
}
