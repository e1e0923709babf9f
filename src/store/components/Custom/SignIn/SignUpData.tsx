import type { BlockNode } from '@/framework/documents';

import { SignUpDataStep } from './SignUpDataStep';

const request = { hook: 'useUserDataSignUp', requests: 2 };

/** Who it is that opens an account at the platform's own identity service. */
export const SignUpData = (node: BlockNode) => (
  <SignUpDataStep
    node={node}
    request={request}
    takesData
    first="/auth/signup/first-step"
    next="/auth/signup/third-step"
  />
);
