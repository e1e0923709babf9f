import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { determineCategory } from '@/framework/utilities/determineCategory';

/** Reports what becomes of a banner. One whose block has no tag has no name to report under, and reports nothing. */
export function logBannerEvent(
  tag: string | undefined,
  kind: 'view' | 'click',
  values: Record<string, unknown>,
  notes: Parameters<typeof logMarketingEvent>[2],
): void {
  if (tag) logMarketingEvent(`af_${String(tag).replaceAll(' ', '_')}_${kind}_v3`, values, notes);
}

/** What a click tells of the list that it opens, whatever its document has in the place of the link. */
export function clickOn(link: unknown) {
  const target = String(link ?? '');
  return { af_value: target, af_type: determineCategory(target) };
}

export const logBannerView = (tag?: string): void =>
  logBannerEvent(tag, 'view', {}, { failed: 'Error registrando evento de VIEW BANNER:' });

export const logBannerClick = (
  tag: string | undefined,
  link: unknown,
  image?: string,
  sent?: string,
): void =>
  logBannerEvent(
    tag,
    'click',
    { ...clickOn(link), af_image_url: image },
    { sent, failed: 'Error registrando evento de CLICK BANNER:' },
  );
