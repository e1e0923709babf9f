import { logAttributionEvent } from '@/device/attribution';

/** Reports an event to the attribution service. What goes wrong is only written to the console. */
export const logMarketingEvent = (
  name: string,
  values: Record<string, unknown> = {},
  whenItFails = 'Error enviando evento:',
): Promise<void> =>
  logAttributionEvent(name, values).then(
    () => {},
    (error) => console.warn(whenItFails, error),
  );
