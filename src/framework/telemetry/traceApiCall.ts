/*
 * Runs a call between the start and the stop of a trace and hands its result or its very error on
 * to the caller. A failure is reported before the error is thrown again, while the report of
 * slowness and the stop of the trace go on in the background.
 */
import { preciseNow } from '@/device/performance';

import { messageOf } from './messageOf';
import { reportError } from './reportError';
import { tryToStartTrace } from './startTrace';
import { stopTrace } from './stopTrace';

/** Measures a call and reports it when it fails or takes longer than the threshold. */
export async function traceApiCall<Result>(
  service: string,
  call: () => Promise<Result>,
  threshold: number,
  severity: string,
  email: string | undefined,
  user_id: string | undefined,
  component: string,
): Promise<Result> {
  // The details are spread last, and `reportError` leaves out an undefined `user_id` or `email`.
  const report = (tipo: string, mensaje: string, details: Record<string, string>) =>
    reportError({
      segment: 'API_ERRORS',
      tipo,
      mensaje: `${mensaje}: ${service}`,
      attributes: {
        service,
        operation: 'API_CALL',
        severity,
        component,
        user_id,
        email,
        ...details,
      },
    });

  const trace = tryToStartTrace(`${service}_traceApiCall`);
  const start = preciseNow();
  let failed = false;
  try {
    // Without `await` here a rejection would pass by the catch, and the time would be taken before
    // the call ends.
    return await call();
  } catch (error) {
    failed = true;
    await report('API_CALL_FAILURE', 'Falla en llamada API', {
      description: `Error en servicio ${service}: ${messageOf(error)}`,
    });
    throw error;
  } finally {
    const elapsed = preciseNow() - start;
    // A call that takes exactly the threshold isn't slow.
    const slow = elapsed > threshold;
    if (slow) {
      report('SLOW_API_CALL', 'Llamada API lenta', {
        description: `Llamada al servicio ${service} tomó ${elapsed} ms`,
        duration_ms: String(elapsed),
      });
    }
    stopTrace(trace, (running) => {
      running.putMetric('response_time_ms', elapsed);
      // A late failure counts in both `api_failures` and `slow_api`.
      running.incrementMetric(failed ? 'api_failures' : 'api_calls', 1);
      if (slow) running.incrementMetric('slow_api', 1);
    });
  }
}
