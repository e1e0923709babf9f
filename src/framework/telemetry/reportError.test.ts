/*
 * Runs the real report chain against a mocked crash reporter whose two methods write into one
 * list, `calls`. As attributes and error messages share that list, their order shows whether
 * reports overlap.
 */
import { crashReporter } from '@/device/crashReports';

import { reportError, reportForNobody } from './reportError';

jest.mock('@/device/crashReports', () => ({
  crashReporter: { setAttributes: jest.fn(), recordError: jest.fn() },
}));

const report = { segment: 'API_ERRORS', tipo: 'API_CALL_FAILURE', mensaje: 'Falla' };
const calls: unknown[] = [];

beforeEach(() => {
  // Emptied in place, because the mocks below write into this same array.
  calls.length = 0;
  jest.mocked(crashReporter.setAttributes).mockImplementation(async (attributes) => {
    calls.push(attributes);
  });
  jest.mocked(crashReporter.recordError).mockImplementation(async (error) => {
    calls.push(error.message);
  });
});

test('reports keep their own attributes, also when they come at once', async () => {
  await Promise.all([
    reportError({ ...report, attributes: { service: 'a', email: undefined } }),
    reportError({ ...report, tipo: 'OTHER', attributes: { segment_class: 'OWN' } }),
  ]);
  // Overlapping reports would put both sets of attributes before the first message. The undefined
  // email is dropped, and the second report's own `segment_class` wins because its attributes are
  // spread last.
  expect(calls).toEqual([
    {
      segment_class: 'API_ERRORS',
      evento_tipo: 'API_CALL_FAILURE',
      evento_mensaje: 'Falla',
      service: 'a',
    },
    'API_CALL_FAILURE: Falla',
    { segment_class: 'OWN', evento_tipo: 'OTHER', evento_mensaje: 'Falla' },
    'OTHER: Falla',
  ]);
});

test('who signs out isn’t named by what is recorded later', async () => {
  // Needs no await: `reportForNobody` joins the same chain behind it, so awaiting that one waits
  // for both.
  reportError({ ...report, attributes: { email: 'ana@example.co', user_id: 'u1' } });
  await reportForNobody();
  expect(calls.at(-1)).toEqual({ email: '', user_id: '' });
});

test('a refused report is logged, reaches nobody else and keeps none back', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  const refusal = new Error('refused');
  // Refuses once only, so the second report below meets the working mock again.
  jest.mocked(crashReporter.setAttributes).mockRejectedValueOnce(refusal);
  await reportError(report);
  expect(calls).toEqual([]);
  expect(log).toHaveBeenCalledWith(
    '⚠️ Error al reportar evento:',
    'API_CALL_FAILURE',
    'Falla',
    refusal,
  );
  await reportError(report);
  // One entry for the attributes and one for the message.
  expect(calls).toHaveLength(2);
});
