import type { BlockNode } from '@/framework/documents';

import { registerCode } from './registerCode';
import { SignUpDataStep } from './SignUpDataStep';

/** Who it is that opens an account at the chain's own service. */
export const AuthTwoRegisterData = (node: BlockNode) => (
  <SignUpDataStep
    node={node}
    request={registerCode}
    first="/auth/signup/vtex-auth/step-first"
    next="/auth/signup/vtex-auth-third-step"
  />
);
