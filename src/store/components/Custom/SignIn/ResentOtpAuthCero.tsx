import { providerCode } from '@/state/signIn/providerClient';

import { type ResendNode, ResendStep } from './ResendStep';

/** Has the outside identity provider mail another code. */
export const ResentOtpAuthCero = ({ props }: ResendNode) => (
  <ResendStep props={props} hook="useAuthCeroResentSendCode" input={providerCode} />
);
