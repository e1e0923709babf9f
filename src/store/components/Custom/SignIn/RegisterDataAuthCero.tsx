import type { BlockNode } from '@/framework/documents';

import { providerRequest } from './providerRequest';
import { SignUpDataStep } from './SignUpDataStep';

/** Who it is that signs up with a code of the outside identity provider. */
export const RegisterDataAuthCero = (node: BlockNode) => (
  <SignUpDataStep
    node={node}
    request={providerRequest}
    first="/auth/signup/auth-cero-first-step"
    next="/auth/signup/auth-cero-third-step"
  />
);
