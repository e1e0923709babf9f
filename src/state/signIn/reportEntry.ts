import type { JsonRecord } from '@/framework/documents';
import { reportError } from '@/framework/telemetry/reportError';

import { customerRecord } from '../session/signedInUser';
import type { WayIn } from './waysIn';

const messages = {
  accessToken: 'No se pudo obtener el access token',
  authToken: 'No se pudo obtener el auth token de VTEX',
};

/** Files which token a service should have given, and throws. */
export async function missToken(
  way: WayIn,
  what: keyof typeof messages,
  answer: JsonRecord,
): Promise<never> {
  if (way.reports) {
    const [mensaje, service] = way.reports[what];
    const name = what === 'accessToken' ? 'Token de acceso' : 'Token VTEX';
    const description = `${name} vacío - Response: ${withoutTokens(answer)}`;
    await report(way.reports, { tipo: 'AUTH_TOKEN_FAILURE', mensaje, service, description });
  }
  throw new Error(messages[what]);
}

/** Files what kept a customer out who may have entered everything right. */
export async function reportFailure(way: WayIn, error: unknown): Promise<void> {
  console.error('Error en el proceso de autenticación:', error);
  if (!way.reports) return;
  const { message, stack = '' } = error as Error;
  const [tipo, mensaje, severity] = way.reports.failure;
  const description = `Error: ${message} - Stack: ${stack.slice(0, 200)}`;
  await report(way.reports, { tipo, mensaje, severity, service: 'submitAuthCero', description });
}

const withoutTokens = (answer: JsonRecord) =>
  JSON.stringify(answer, (name, value) => (/token/i.test(name) ? undefined : value));

interface Report {
  tipo: string;
  mensaje: string;
  service: string;
  description: string;
  severity?: string;
}

function report(
  { component, operation }: NonNullable<WayIn['reports']>,
  { tipo, mensaje, severity = 'HIGH', ...details }: Report,
): Promise<void> {
  const user = customerRecord();
  return reportError({
    segment: 'AUTHENTICATION_ERRORS',
    tipo,
    mensaje,
    attributes: {
      ...details,
      operation,
      severity,
      component,
      email: user?.email,
      user_id: user?.id ?? 'unknown',
    },
  });
}
