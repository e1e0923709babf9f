import type { BlockNode } from '@/framework/documents';
import { hasFailed } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { unclear } from '@/framework/toasts/unclear';

import { type CheckedEmail, EmailStep, type EmailStepSettings, notRegistered } from './EmailStep';
import { SignUpDataStep } from './SignUpDataStep';
import { useGivenAddress } from './useGivenAddress';

/** The steps into an account by the platform's own identity service that aren't plain forms. */

interface RecoverPasswordNode {
  props: EmailStepSettings & {
    /** The screen's hook that takes it from here: it gets the address as `input`, mails a code and leads on. */
    contextSendOTP: string;
  };
}

/** Begins the recovery of a password with the e-mail address of its account. */
function RecoverPasswordEmailValidate({ props }: RecoverPasswordNode) {
  const { hooks } = useExtension();

  async function start({ email, isRegistered }: CheckedEmail) {
    if (!isRegistered) return notRegistered;
    const results = await hooks[props.contextSendOTP]?.({ input: email, hooks });
    return !results || hasFailed(results) ? unclear : undefined;
  }

  return <EmailStep settings={props} rule="webStore" onChecked={start} />;
}

export { RecoverPasswordEmailValidate as recoverPasswordEmailValidate };

const signUpRequest = { service: 'platform', hook: 'useUserDataSignUp', requests: 2 } as const;

export const SignUpData = (node: BlockNode) => (
  <SignUpDataStep
    node={node}
    request={signUpRequest}
    takesData
    first="/auth/signup/first-step"
    next="/auth/signup/third-step"
  />
);

/** Stands on the steps that are forms alone, and need an address that was given before. It draws nothing. */
export function GivenAddress({ props }: { props: { first: string } }) {
  useGivenAddress(props.first);
  return null;
}
