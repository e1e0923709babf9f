import { useRef } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { EmailRule } from '@/state/signIn/isEmailAddress';
import { EmailStep, type EmailStepSettings } from './EmailStep';

import { alreadyRegistered, emailRoutes, type GuestSteps } from './emailRoutes';

interface FormEmailValidateNode {
  props: EmailStepSettings &
    Partial<GuestSteps> & {
      /** What becomes of the address. */
      route: keyof typeof emailRoutes;
    };
  rule?: EmailRule;
  /** Where a sign-up goes on. */
  signUp?: string;
}

/** The e-mail address of a guest who pays, or of somebody who signs up. */
export function FormEmailValidate({
  props,
  rule = 'webStore',
  signUp = '/auth/signup/second-step',
}: FormEmailValidateNode) {
  const { StateMachine, Navigation } = useCommons();
  const hasLedOn = useRef(false);
  return (
    <EmailStep
      settings={props}
      rule={rule}
      onChecked={async (checked) => {
        const isCorrection = hasLedOn.current;
        const arrival = { ...checked, StateMachine, Navigation, steps: props };
        await emailRoutes[props.route]?.({ ...arrival, signUp, isCorrection });
        if (checked.isRegistered) return alreadyRegistered;
        hasLedOn.current = true;
        return undefined;
      }}
    />
  );
}
