import { logAttributionEvent } from '@/device/attribution';

/** What the console says about an event. */
interface Notes {
  sent?: string;
  failed?: string;
  /** The values tell who somebody is: they stay out of the console. */
  isPersonal?: boolean;
}

/** Reports an event to the attribution service. What comes of it is only written to the console. */
export const logMarketingEvent = (
  name: string,
  values: Record<string, unknown> = {},
  { sent, failed = 'Error enviando evento:', isPersonal = false }: Notes = {},
): Promise<void> =>
  logAttributionEvent(name, values).then(
    (answer) => {
      if (sent) console.log(sent, name, answer, ...(isPersonal ? [] : [values]));
    },
    (error) => console.warn(failed, error),
  );
