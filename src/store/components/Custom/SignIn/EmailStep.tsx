import { useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { askHookInTime } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { unclear } from '@/framework/toasts/unclear';
import { asEmailAddress, type EmailRule, isEmailAddress } from '@/state/signIn/isEmailAddress';
import { FormFlow } from '@/store/components/common/FormFlow/FormFlow';
import { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { sayWrong } from './sayWrong';
import { StepButton } from './StepButton';
import { StepField } from './StepField';

/** What blocks say of a step that begins with an e-mail address. */
export interface EmailStepSettings {
  /** The screen's hook that finds the accounts with an address. */
  context: string;
  buttonText: string;
  placeholderBox: string;
  placeholderTextColor?: string;
  style: string;
  label?: string;
  /** "email" or "lock". */
  iconName?: string;
}

export interface CheckedEmail {
  /** In lower case, as accounts have it. */
  email: string;
  /** Somebody has an account with it. */
  isRegistered: boolean;
  /** False once the customer has left. */
  isWanted: () => boolean;
}

interface EmailStepProps {
  settings: EmailStepSettings;
  rule: EmailRule;
  /** Leads on with the address. Gives what to tell the customer if that can't be. */
  onChecked: (checked: CheckedEmail) => Promise<string | void> | string | void;
}

const invalid = 'Debe ser un email válido';
export const notRegistered = 'El correo electrónico no se encuentra\n registrado en Norvanta.';

/** Asks for an e-mail address, and whether it has an account. */
export function EmailStep({ settings, rule, onChecked }: EmailStepProps) {
  const { context, buttonText, placeholderBox, placeholderTextColor, label, iconName } = settings;
  const sheet = useStyles(settings.style);
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();
  const [text, setText] = useState(
    () => StateMachine.getData('authentication')?.context.user?.email ?? '',
  );
  const [message, setMessage] = useState<string>();
  const [isLoading, run] = useBusy();
  const isMounted = useIsMounted();
  const email = asEmailAddress(text);

  async function check() {
    const found = await askHookInTime<{ email?: string }[]>(hooks, context, { env: { email } });
    if (!isMounted.current) return;
    const isAnswered = found.came === 'answer' && Array.isArray(found.answer);
    const wrong = isAnswered
      ? await onChecked({
          email,
          isRegistered: !!found.answer[0]?.email,
          isWanted: () => isMounted.current,
        })
      : unclear;
    setMessage(wrong ? sayWrong(wrong) : undefined);
  }

  function press() {
    const isRight = isEmailAddress(email, rule);
    setMessage(isRight ? undefined : invalid);
    return isRight && run(check);
  }

  return (
    <FormFlow style={sheet.form}>
      <StepField
        sheet={sheet}
        label={label}
        iconName={iconName}
        message={message}
        value={text}
        onChangeText={(typed: string) => {
          setText(typed);
          setMessage(isEmailAddress(asEmailAddress(typed), rule) ? undefined : invalid);
        }}
        placeholder={placeholderBox}
        placeholderTextColor={placeholderTextColor}
        editable={!isLoading}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <StepButton sheet={sheet} text={buttonText} isLoading={isLoading} onPress={press} />
    </FormFlow>
  );
}
