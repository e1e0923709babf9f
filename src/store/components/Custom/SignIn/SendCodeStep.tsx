import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { askForCode, type CodeRequest } from '@/state/signIn/askForCode';
import type { EmailRule } from '@/state/signIn/isEmailAddress';
import { signUpDataOf } from '@/state/signIn/signUpData';
import { wrongCode } from '@/state/signIn/waysIn';

import { type CheckedEmail, EmailStep, type EmailStepSettings, notRegistered } from './EmailStep';

export interface SendCodeNode {
  props: EmailStepSettings & {
    /** A hook of the screen that is told the address before a code goes there. */
    contextSendOTP?: string;
  };
}

interface SendCodeStepProps extends SendCodeNode, CodeRequest {
  rule: EmailRule;
  /** The screen where the code is entered. */
  next: string;
  /**
   * The hook that gets guests in who have bought. The platform has a record of them, and the service no account: it says
   * that something they have entered is wrong. The hook mails a code too, and opens a screen of its own for it.
   */
  guestHook?: string;
}

/** Has a code mailed to who has an account. */
export function SendCodeStep({ props, rule, next, guestHook, ...request }: SendCodeStepProps) {
  const { hooks } = useExtension();
  const { StateMachine, Navigation } = useCommons();

  async function sendCode({ email, isRegistered, isWanted }: CheckedEmail) {
    if (!isRegistered) return notRegistered;
    await hooks[props.contextSendOTP ?? '']?.({ input: email, hooks });
    const wrong = await askForCode(request, email, hooks);
    // A refusal would say something untrue of what the customer does by now.
    if (!isWanted()) return undefined;
    if (guestHook && wrong === wrongCode) {
      const otherRefusal = request.otherRefusal ?? wrong;
      const asGuest = { hook: guestHook, input: { input: email }, requests: 2, otherRefusal };
      return askForCode(asGuest, email, hooks);
    }
    if (wrong) return wrong;
    StateMachine.send('authentication', 'LOGIN', { user: { ...signUpDataOf(email), email } });
    Navigation.linkTo(next);
    return undefined;
  }

  return <EmailStep settings={props} rule={rule} onChecked={sendCode} />;
}
