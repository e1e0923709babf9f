import { useCommons } from '@/framework/commerce/useCommons';
import type { HookInput } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { unclear } from '@/state/signIn/enterAccount';
import type { EmailRule } from '@/state/signIn/isEmailAddress';

import { type CheckedEmail, EmailStep, type EmailStepSettings } from './EmailStep';
import { notRegistered } from './notRegistered';

interface SendCodeStepProps {
  props: EmailStepSettings;
  rule: EmailRule;
  /** A hook of the screen that is told the address first. */
  before?: string;
  /** The screen's hook that mails the code. */
  hook: string;
  input?: HookInput;
  /** What the customer reads when it refuses. */
  refusals?: Record<string, string>;
  /** The screen where the code is entered. */
  next: string;
}

/** Has a code mailed to who has an account. */
export function SendCodeStep(step: SendCodeStepProps) {
  const { props, rule, before = '', hook, input, refusals, next } = step;
  const { hooks } = useExtension();
  const { StateMachine, Navigation } = useCommons();

  async function sendCode({ email, isRegistered, isWanted }: CheckedEmail) {
    if (!isRegistered) return notRegistered;
    await hooks[before]?.({ input: email, hooks });
    const sent = await askHook(hooks, hook, { ...input, email });
    if (sent.came === 'refusal') return refusals?.[sent.reason] ?? unclear;
    if (sent.came === 'nothing') return unclear;
    if (!isWanted()) return undefined;
    StateMachine.send('authentication', 'LOGIN', { user: { email } });
    Navigation.linkTo(next);
    return undefined;
  }

  return <EmailStep settings={props} rule={rule} onChecked={sendCode} />;
}
