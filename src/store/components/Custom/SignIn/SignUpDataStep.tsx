import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode, JsonRecord } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { mailCode, mailedCode, type NotedRequest } from '@/state/signIn/mailedCode';
import { keepSignUpData } from '@/state/signIn/signUpData';
import { FormBody } from '@/store/components/common/StoreForm/FormBody';
import { useFormFor } from '@/store/components/common/StoreForm/useFormFor';
import { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';
import { useLeave } from '@/store/components/common/useLeave';

import { sayWrong } from './sayWrong';

interface SignUpDataStepProps {
  node: BlockNode;
  /** Mails the code of the next step. */
  request: NotedRequest;
  /** Whether the request's hook is told who signs up. */
  takesData?: boolean;
  /** The steps around this one. */
  first: string;
  next: string;
}

/** Asks who signs up for what the chain must know of a customer, and has the first code mailed if none is there yet. */
export function SignUpDataStep(props: SignUpDataStepProps) {
  const { node, request, takesData, first, next } = props;
  const { hooks } = useExtension();
  const { StateMachine, Navigation } = useCommons();
  const [isLoading, run] = useBusy();
  const isMounted = useIsMounted();

  const form = useFormFor(node.props ?? {});
  useLeave(() => keepSignUpData(form.getValues()));

  async function send(values: JsonRecord) {
    const input = keepSignUpData(values);
    const email = StateMachine.getData('authentication')?.context.user?.email;
    if (!email) return Navigation.linkTo(first);
    const code = takesData ? undefined : mailedCode(email, request.service);
    const isMailed = code && !code.isDoubtful;
    const wrong = isMailed
      ? undefined
      : await mailCode(takesData ? { ...request, input } : request, email, hooks);
    if (!isMounted.current) return undefined;
    return wrong ? form.setError('root', { message: sayWrong(wrong) }) : Navigation.linkTo(next);
  }

  return (
    <FormBody
      node={node}
      form={form}
      onSubmit={(values) => run(() => send(values))}
      isLoading={isLoading}
    />
  );
}
