import { useState } from 'react';
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode, JsonRecord } from '@/framework/documents';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { askForCode, type CodeRequest } from '@/state/signIn/askForCode';
import { keepSignUpData } from '@/state/signIn/signUpData';
import { Text } from '@/store/components/common/primitives';
import { FormFor } from '@/store/components/common/StoreForm/Form';
import { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { sayWrong } from './sayWrong';

interface SignUpDataStepProps {
  node: BlockNode;
  /** Mails the code of the next step. */
  request: CodeRequest;
  /** The steps around this one. */
  first: string;
  next: string;
}

/** Asks who signs up for what the chain must know of a customer, and has the first code mailed. */
export function SignUpDataStep({ node, request, first, next }: SignUpDataStepProps) {
  const { hooks } = useExtension();
  const { StateMachine, Navigation } = useCommons();
  const sheet = useStyles('sign-in-step');
  const [message, setMessage] = useState<string>();
  const [isLoading, run] = useBusy();
  const isMounted = useIsMounted();

  async function send(form: JsonRecord) {
    setMessage(undefined);
    keepSignUpData(form);
    const email = StateMachine.getData('authentication')?.context.user?.email;
    if (!email) return Navigation.linkTo(first);
    const wrong = await askForCode(request, email, hooks);
    if (!isMounted.current) return undefined;
    return wrong ? setMessage(sayWrong(wrong)) : Navigation.linkTo(next);
  }

  return (
    <View>
      <FormFor
        node={node}
        onSubmit={(form) => run(() => send(form))}
        isLoading={isLoading}
        onLeave={keepSignUpData}
      />
      <Text style={sheet.textError} accessibilityLiveRegion="polite">
        {message}
      </Text>
    </View>
  );
}
