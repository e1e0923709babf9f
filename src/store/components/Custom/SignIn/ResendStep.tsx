import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { refuse } from '@/framework/toasts/topToasts';
import { type CodeRequest, mailCode } from '@/state/signIn/askForCode';
import { blocked } from '@/state/signIn/waysIn';
import { ResendCode } from '@/store/components/common/InputVariants/ResendCode';

export interface ResendNode {
  props: {
    style?: string;
    /** A hook of the screen that runs after each code. */
    context?: string;
  };
}

/** That an address is blocked customers read here whichever hook it is. */
type ResendStepProps = ResendNode & CodeRequest;

const notSent = 'Ha ocurrido un error inesperado. Por favor, inténtelo de nuevo.';
const unanswered = 'Error en la solicitud. Por favor, inténtelo de nuevo.';

/** Has another code mailed to the address that the customer has given in the step before. */
export function ResendStep({ props, ...request }: ResendStepProps) {
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();

  async function resend() {
    const email = StateMachine.getData('authentication')?.context.user?.email;
    const sent = await mailCode(request, email, hooks);
    if (sent.came === 'answer') {
      hooks[props.context ?? '']?.({ hooks });
      return true;
    }
    const texts: Record<string, string> = {
      'El usuario está bloqueado temporalmente.': blocked,
      ...request.refusals,
    };
    const text = sent.came === 'nothing' ? unanswered : (texts[sent.reason] ?? notSent);
    refuse(text);
    return false;
  }

  return <ResendCode style={props.style} onResend={resend} />;
}
