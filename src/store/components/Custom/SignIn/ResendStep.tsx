import { useCommons } from '@/framework/commerce/useCommons';
import type { HookInput } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { refuse } from '@/framework/toasts/topToasts';
import { blocked } from '@/state/signIn/waysIn';
import { ResendCode } from '@/store/components/common/InputVariants/ResendCode';

export interface ResendNode {
  props: {
    style?: string;
    /** A hook of the screen that runs after each code. */
    context?: string;
  };
}

interface ResendStepProps extends ResendNode {
  /** The screen's hook that mails another code. */
  hook: string;
  input?: HookInput;
  /** What the customer reads when it refuses, beside that their address is blocked. */
  refusals?: Record<string, string>;
}

const notSent = 'Ha ocurrido un error inesperado. Por favor, inténtelo de nuevo.';
const unanswered = 'Error en la solicitud. Por favor, inténtelo de nuevo.';

/** Has another code mailed to the address that the customer has given in the step before. */
export function ResendStep({ props, hook, input, refusals }: ResendStepProps) {
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();

  async function resend() {
    const email = StateMachine.getData('authentication')?.context.user?.email;
    const sent = await askHook(hooks, hook, { ...input, email });
    if (sent.came === 'answer') {
      hooks[props.context ?? '']?.({ hooks });
      return true;
    }
    const texts: Record<string, string> = {
      'El usuario está bloqueado temporalmente.': blocked,
      ...refusals,
    };
    const text = sent.came === 'nothing' ? unanswered : (texts[sent.reason] ?? notSent);
    refuse(text);
    return false;
  }

  return <ResendCode style={props.style} onResend={resend} />;
}
