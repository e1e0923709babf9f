import { create } from 'zustand';

interface SessionNotice {
  /** The screen in front, if it can tell a customer that their session has ended. */
  inFront?: string;
  /** The screen that is telling it. It does so until it is closed, whatever else comes to the front. */
  telling?: string;
}

export const useSessionNotice = create<SessionNotice>(() => ({}));

/**
 * Whether the customer is being told that their session has ended: until they sign in again, services refuse what is
 * asked for them.
 */
export const useHasSessionEnded = (): boolean =>
  useSessionNotice(({ telling }) => telling !== undefined);

export const endOfSession = 'Tu sesión ha expirado, por favor vuelve a ingresar';

/** Has the screen in front tell the customer that their session has ended. False when it can't, and none does. */
export function openSessionNotice(): boolean {
  const { inFront, telling = inFront } = useSessionNotice.getState();
  useSessionNotice.setState({ telling });
  return telling !== undefined;
}
