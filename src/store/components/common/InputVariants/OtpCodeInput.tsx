import { useState } from 'react';

import type { InputVariantProps } from './InputVariantProps';
import { OtpCode } from './OtpCode';

/** Six digits from an e-mail. The form hears of a code only when it is complete. */
export function OtpCodeInput({ styles, onChangeText, componentRef }: InputVariantProps) {
  const [code, setCode] = useState('');
  return (
    <OtpCode
      styles={styles}
      code={code}
      setCode={setCode}
      maximumLength={6}
      componentRef={componentRef}
      setIsPinReady={(isReady) => {
        if (isReady) onChangeText(code);
      }}
    />
  );
}
