import type { ComponentProps } from 'react';

import { StepField } from './StepField';

export const isCode = (text: string): boolean => /^\d{1,6}$/.test(text);

/** A field for a one-time code: phones offer it from the e-mail or the message that it came with. */
export const CodeField = ({ onChangeText, ...props }: ComponentProps<typeof StepField>) => (
  <StepField
    keyboardType="number-pad"
    autoComplete="one-time-code"
    // Whoever copies a code takes along the blanks around it, or the dash in its middle.
    onChangeText={(typed: string) => onChangeText(typed.replace(/[\s\u2010-\u2015-]/g, ''))}
    {...props}
  />
);
