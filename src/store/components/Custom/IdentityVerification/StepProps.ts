import type { ComponentProps } from 'react';

import type { Verification } from './useVerification';
import type { ValidateInput } from './ValidateInput';

/** What both steps of the verification are drawn from. */
export interface StepProps {
  verification: Verification;
  /** Keeps the step's one text field above the keyboard. */
  sight: Pick<ComponentProps<typeof ValidateInput>, 'onLayout' | 'onFocus'>;
}
