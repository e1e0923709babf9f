import { useCommons } from '@/framework/commerce/useCommons';
import { askHook } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { unclear } from '@/state/signIn/enterAccount';
import { blocked, wrongCode } from '@/state/signIn/waysIn';

import { type CheckedEmail, EmailStep, type EmailStepSettings } from './EmailStep';
import { notRegistered } from './notRegistered';

const refusals: Record<string, string> = {
  'El correo o la contraseña es incorrecta.': wrongCode,
  'El usuario está bloqueado temporalmente.': blocked,
};

/** Has a code mailed to who has an account. */
export function AuthTwoSendCode({ props }: { props: EmailStepSettings }) {
  const { hooks } = useExtension();
  const { StateMachine, Navigation } = useCommons();

  async function sendCode({ email, isRegistered, isWanted }: CheckedEmail) {
    if (!isRegistered) return notRegistered;
    const sent = await askHook(hooks, 'useAuthVtexSendCodeOtp', { email });
    if (sent.came === 'refusal') return refusals[sent.reason] ?? unclear;
    if (sent.came === 'nothing') return unclear;
    if (!isWanted()) return undefined;
    StateMachine.send('authentication', 'LOGIN', { user: { email } });
    Navigation.linkTo('/auth/signin/vtex-auth-otp-code-validate');
    return undefined;
  }

  return <EmailStep settings={props} rule="account" onChecked={sendCode} />;
}
