import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { mailCode, type NotedRequest } from '@/state/signIn/mailedCode';
import { ResendCode } from '@/store/components/common/InputVariants/ResendCode';

export interface ResendNode {
  props: {
    style?: string;
    /** A hook of the screen that runs after each code. */
    context?: string;
  };
}

const texts = {
  refused: 'Ha ocurrido un error inesperado. Por favor, inténtelo de nuevo.',
  unanswered: 'Error en la solicitud. Por favor, inténtelo de nuevo.',
};

/** Has another code mailed to the address that the customer has given in the step before. */
export function ResendStep({ props, ...request }: ResendNode & NotedRequest) {
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();
  const { email = '', mailedCodes } = StateMachine.getData('authentication')?.context.user ?? {};

  async function resend() {
    const wrong = await mailCode(request, email, hooks, texts);
    if (!wrong) hooks[props.context ?? '']?.({ hooks });
    return wrong;
  }

  const isDoubtful = mailedCodes?.[email]?.isDoubtful;
  return <ResendCode style={props.style} isDoubtful={isDoubtful} onResend={resend} />;
}
