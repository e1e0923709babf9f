import type { BlockNode } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { hasFailed } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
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
      return undefined;
    }
    const input = stateMachines.getData('authentication')?.context.user?.email;
    return hasFailed(await hooks[context]({ input, hooks })) ? unclear : undefined;
  }
  return <ResendCode style={style} onResend={resend} />;
}
