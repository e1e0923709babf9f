import { systemName } from '../platform';
import { settings } from '../settings';

/**
 * The page that shows a PDF inside the app. Without one another app has to: Android's own pages draw no PDFs, and not
 * every build has an online viewer.
 */
export function pageOfPdf(address: string): string | undefined {
  if (systemName === 'ios') return address;
  const { NORVANTA_DOCUMENT_VIEWER: viewer } = settings;
  return viewer && `${viewer}/gview?embedded=true&url=${encodeURIComponent(address)}`;
}
