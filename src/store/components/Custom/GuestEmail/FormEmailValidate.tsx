import { useCommons } from '@/framework/commerce/useCommons';
import { EmailStep, type EmailStepSettings } from '@/store/components/Custom/SignIn/EmailStep';

import { alreadyRegistered, emailRoutes, type GuestSteps } from './emailRoutes';

interface FormEmailValidateNode {
  props: EmailStepSettings &
    Partial<GuestSteps> & {
      /** What becomes of the address. */
      route: keyof typeof emailRoutes;
    };
  signUp?: string;
}

/** The e-mail address of a guest who pays, or of somebody who signs up. */
export function FormEmailValidate({
  props,
  signUp = '/auth/signup/second-step',
}: FormEmailValidateNode) {
  const { StateMachine, Navigation } = useCommons();
  return (
    <EmailStep
      settings={props}
      rule="webStore"
      onChecked={async (checked) => {
        const arrival = { ...checked, StateMachine, Navigation, steps: props, signUp };
        await emailRoutes[props.route]?.(arrival);
        return checked.isRegistered ? alreadyRegistered : undefined;
      }}
    />
  );
}
