/*
 * Waits for a screen's mount, then writes its time and counts to a trace. The promise resolves
 * whether the mount works or not, so a caller can't tell a failure from it.
 */
import { preciseNow } from '@/device/performance';

import { messageOf } from './messageOf';
import { reportError } from './reportError';
import { tryToStartTrace } from './startTrace';
import { stopTrace } from './stopTrace';

/** Measures what a screen does to be ready. A failure is reported and goes no further. */
export async function traceScreenMount(
  screen_name: string,
  mount: () => Promise<unknown>,
  threshold: number,
  severity: string,
  email: string | undefined,
  user_id: string | undefined,
  component: string,
): Promise<void> {
  // The segment is a parameter because a failure and a slow mount are filed under different ones.
  const report = (segment: string, tipo: string, mensaje: string, details: object) =>
    reportError({
      segment,
      tipo,
      mensaje: `${mensaje}: ${screen_name}`,
      attributes: {
        screen_name,
        operation: 'SCREEN_MOUNT',
        severity,
        component,
        user_id,
        email,
        ...details,
      },
    });

  const trace = tryToStartTrace(`${screen_name}_traceScreenMount`);
  const start = preciseNow();
  // Stays 0 or becomes 1, and both counts at the end are derived from it.
  let failures = 0;
  try {
    await mount();
  } catch (error) {
    failures = 1;
    await report('UI_COMPONENT_ERRORS', 'SCREEN_MOUNT_FAILURE', 'Falla en montaje de pantalla', {
      description: `Error montando pantalla ${screen_name}: ${messageOf(error)}`,
    });
  }
  // Reached after a failure too, so a mount that fails late is reported twice: as failed and as
  // slow.
  const elapsed = preciseNow() - start;
  const slow = elapsed > threshold;
  if (slow) {
    report('SCREEN_ERRORS', 'SLOW_SCREEN_MOUNT', 'Montaje de pantalla lento', {
      description: `Montaje de pantalla lento${screen_name} tomó ${elapsed} ms`,
      duration_ms: String(elapsed),
    });
  }
  stopTrace(trace, (running) => {
    running.putMetric('mount_time_ms', elapsed);
    // Zeros are written as well: a failed mount in time gives `slow_mount` 0, `mount_failures` 1
    // and `mount_count` 0.
    running.incrementMetric('slow_mount', slow ? 1 : 0);
    running.incrementMetric('mount_failures', failures);
    running.incrementMetric('mount_count', 1 - failures);
  });
}
