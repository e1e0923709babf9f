import { postCalificationPersonalShopper } from './assistantServices';

/** After so many milliseconds of silence customers are asked whether they are still there. */
export const nudgeAfter = 15 * 60_000;
export const nudge =
  '👋 ¡Hola, hola! ¿Sigues ahí? 💬 No dudes en preguntarme cualquier duda que tengas.';

/** Tells the service that a customer was asked whether they are still there. */
export async function reportNudge(userId: string, isLoggedIn: boolean): Promise<void> {
  const answer = await postCalificationPersonalShopper(userId, isLoggedIn, 'notification', nudge);
  if (Array.isArray(answer)) console.log('Error al enviar mensaje  por inactividad:', answer);
}
