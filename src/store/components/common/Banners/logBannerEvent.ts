import { logAttributionEvent } from '@/device/attribution';
import { determineCategory } from '@/framework/utilities/determineCategory';

type Values = Record<string, unknown>;

/** What the console says about an event. */
interface Notes {
  sent?: string;
  failed: string;
}

export const logNotedEvent = (name: string, values: Values, { sent, failed }: Notes) =>
  logAttributionEvent(name, values).then(
    (answer) => sent && console.log(sent, name, answer, values),
    (error) => console.warn(failed, error),
  );

/** A block without a tag has no name to report under, and reports nothing. */
export function logBannerEvent(
  tag: string | undefined,
  kind: 'view' | 'click',
  values: Values,
  notes: Notes,
): void {
  if (tag) logNotedEvent(`af_${String(tag).replaceAll(' ', '_')}_${kind}_v3`, values, notes);
}

/** What a click tells of the list that it opens. */
export const clickOn = (link: string) => ({ af_value: link, af_type: determineCategory(link) });
