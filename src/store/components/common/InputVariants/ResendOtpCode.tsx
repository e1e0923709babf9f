import type { BlockNode } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { hasFailed } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { refuse } from '@/framework/toasts/topToasts';
import { unclear } from '@/framework/toasts/unclear';

import { ResendCode } from './ResendCode';

interface ResendOtpCodeNode extends BlockNode {
  props?: {
    /** The screen's hook that sends a new code, to the e-mail address in its `input`. */
    context?: string;
    style?: string;
  };
}

/** Offers another one-time code, which a hook sends. */
export function ResendOtpCode({ props: { context = '', style } = {} }: ResendOtpCodeNode) {
  const { hooks } = useExtension();
  async function resend() {
    if (!hooks?.[context]) {
      console.warn(`resend-otp-code: la pantalla no tiene el hook "${context}"`);
      return true;
    }
    const input = stateMachines.getData('authentication')?.context.user?.email;
    const isSent = !hasFailed(await hooks[context]({ input, hooks }));
    if (!isSent) refuse(unclear);
    return isSent;
  }
  return <ResendCode style={style} onResend={resend} />;
}
