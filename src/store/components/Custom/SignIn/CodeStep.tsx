/*
 * Takes a one-time code and signs the customer in with it by the way named in `way`. The address
 * comes from `useGivenAddress`, which is told the step where one is asked for, and `useFirstCode`
 * gets it along with the request that may mail a first code. Pressing the button runs `enter`
 * under `useBusy`; a refusal becomes the message at the field, and the last word of a way ends the
 * step.
 */
import { useState } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { enterAccount } from '@/state/signIn/enterAccount';
import type { NotedRequest } from '@/state/signIn/mailedCode';
import { type WayIn, type WayName, waysIn } from '@/state/signIn/waysIn';
import { FormFlow } from '@/store/components/common/FormFlow/FormFlow';
import { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { CodeField, isCode } from './CodeField';
import { sayWrong } from './sayWrong';
import { StepButton } from './StepButton';
import { useFirstCode } from './useFirstCode';
import { useGivenAddress } from './useGivenAddress';

export interface CodeStepNode {
  props: {
    style: string;
    label: string;
    placeholderBox: string;
    buttonText: string;
    /** A hook of the screen that runs before each attempt. */
    context?: string;
  };
}

interface CodeStepProps extends CodeStepNode {
  way: WayName;
  /** The step where the customer gives their address, if they haven't. */
  first: string;
  /** Mails the first code, where no step before has done so. */
  request?: NotedRequest;
}

/** Gets the customer in with the code that went to their e-mail address. */
export function CodeStep({ props, way, first, request }: CodeStepProps) {
  const { style, label, placeholderBox, buttonText, context = '' } = props;
  const sheet = useStyles(style);
  const { hooks } = useExtension();
  const email = useGivenAddress(first);
  useFirstCode(email, request);
  const [code, setCode] = useState('');
  const [message, setMessage] = useState<string>();
  // Once true it stays so while the step is mounted: field and button are both disabled, so
  // `enter` can't run again.
  const [isOver, setIsOver] = useState(false);
  const [isLoading, run] = useBusy();
  const isMounted = useIsMounted();

  async function enter() {
    // Awaited first, so an error thrown by this hook keeps the code from being tried.
    await hooks[context]?.({ hooks });
    const wrong = await enterAccount(way, { email, code }, hooks);
    if (!wrong || !isMounted.current) return;
    setMessage(sayWrong(wrong));
    // For the provider's way `blocked` is the last word. For the chain's way `code` it isn't, and
    // the customer may try another code.
    setIsOver(wrong === (waysIn[way] as WayIn).lastWord);
  }

  function press() {
    if (code) return run(enter);
    return setMessage(sayWrong('Por favor, ingresa el código OTP'));
  }

  return (
    <FormFlow style={sheet.form}>
      <CodeField
        sheet={sheet}
        label={label}
        placeholder={placeholderBox}
        message={message}
        value={code}
        onChangeText={(typed: string) => {
          // CodeField has already taken out blanks and dashes: '123-456' arrives as '123456' and
          // clears the message, while '12a' or an emptied field sets it.
          setCode(typed);
          setMessage(isCode(typed) ? undefined : 'Se requiere un código de acceso');
        }}
        editable={!isLoading && !isOver}
      />
      <StepButton
        sheet={sheet}
        text={buttonText}
        isLoading={isLoading}
        disabled={isOver}
        onPress={press}
      />
    </FormFlow>
  );
}
