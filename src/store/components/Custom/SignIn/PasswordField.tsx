import { type ComponentProps, useState } from 'react';

import { PasswordEye } from '@/store/components/common/InputVariants/PasswordEye';

import { StepField } from './StepField';

interface PasswordFieldProps extends ComponentProps<typeof StepField> {
  /** Tells a password manager whether to fill one in or to make one up. */
  autoComplete: 'current-password' | 'new-password';
}

/** A password, which can be looked at. */
export function PasswordField(props: PasswordFieldProps) {
  const [isMasked, setMasked] = useState(true);
  return (
    <StepField
      showPassword={isMasked}
      // A shown password is a plain text to the keyboard, which would mend and remember it.
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
    >
      <PasswordEye isMasked={isMasked} setMasked={setMasked} />
    </StepField>
  );
}
