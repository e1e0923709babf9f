import type { ComponentProps } from 'react';

import { StepField } from './StepField';

export const isCode = (text: string): boolean => /^\d{1,6}$/.test(text.trim());

/** For a one-time code: phones offer it from the e-mail or the message that it came with. */
export const CodeField = (props: ComponentProps<typeof StepField>) => (
  <StepField
    keyboardType="number-pad"
    autoComplete="one-time-code"
    textContentType="oneTimeCode"
    {...props}
  />
);
