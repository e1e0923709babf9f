import { crashReporter } from '@/device/crashReports';

export interface ErrorReport {
  segment: string;
  tipo: string;
  /** A Spanish sentence for people. */
  mensaje: string;
  /** Details; one that isn't known is left out. */
  attributes?: Record<string, string | undefined>;
}

let lastReport = Promise.resolve();

/** Records a failure on the crash reporter. Never rejects. */
export function reportError(report: ErrorReport): Promise<void> {
  // The reporter holds one set of attributes for the whole app, so reports must not overlap.
  lastReport = lastReport.then(() => record(report));
  return lastReport;
}

/** The reporter keeps attributes for what it records later, such as a crash: after a sign-out that is nobody's. */
export function reportForNobody(): Promise<void> {
  lastReport = lastReport
    .then(() => crashReporter.setAttributes({ email: '', user_id: '' }))
    .catch((error) => console.warn('The crash reporter still names the last customer', error));
  return lastReport;
}

async function record({ segment, tipo, mensaje, attributes }: ErrorReport): Promise<void> {
  try {
    const all = {
      segment_class: segment,
      evento_tipo: tipo,
      evento_mensaje: mensaje,
      ...attributes,
    };
    const known = Object.entries(all).filter((entry): entry is [string, string] => !!entry[1]);
    await crashReporter.setAttributes(Object.fromEntries(known));
    await crashReporter.recordError(new Error(`${tipo}: ${mensaje}`));
  } catch (error) {
    console.log('⚠️ Error al reportar evento:', tipo, mensaje, error);
  }
}
