import { useCommons } from '@/framework/commerce/useCommons';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { askForCode, type CodeRequest } from '@/state/signIn/askForCode';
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
export function ResendStep({ props, ...request }: ResendNode & CodeRequest) {
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();

  async function resend() {
    const email = StateMachine.getData('authentication')?.context.user?.email;
    const wrong = await askForCode(request, email, hooks, texts);
    if (!wrong) hooks[props.context ?? '']?.({ hooks });
    return wrong;
  }

  return <ResendCode style={props.style} onResend={resend} />;
}
