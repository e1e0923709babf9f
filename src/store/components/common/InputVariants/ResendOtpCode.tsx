import type { BlockNode } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { ResendCode } from './ResendCode';

interface ResendOtpCodeNode extends BlockNode {
  props?: {
    /** The screen's hook that sends a new code. */
    context?: string;
    style?: string;
  };
}

/** Offers another one-time code, which a hook sends. What comes of it is for the hook to tell. */
export function ResendOtpCode({ props: { context = '', style } = {} }: ResendOtpCodeNode) {
  const { hooks } = useExtension();
  function resend() {
    if (hooks?.[context]) hooks[context]({ hooks });
    else console.warn(`resend-otp-code: la pantalla no tiene el hook "${context}"`);
  }
  return <ResendCode style={style} onResend={resend} />;
}
