import { useState } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { enterAccount } from '@/state/signIn/enterAccount';
import type { NotedRequest } from '@/state/signIn/mailedCode';
import { wrongPassword } from '@/state/signIn/wrongPassword';
import { FormFlow } from '@/store/components/common/FormFlow/FormFlow';
import { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { CodeField, isCode } from './CodeField';
import type { CodeStepNode } from './CodeStep';
import { PasswordField } from './PasswordField';
import { sayWrong } from './sayWrong';
import { StepButton } from './StepButton';
import { useFirstCode } from './useFirstCode';
import { useGivenAddress } from './useGivenAddress';

export interface NewPasswordNode {
  props: CodeStepNode['props'] & {
    labelPassword: string;
    labelRepitPassword: string;
    placeholderPassword: string;
  };
}

interface NewPasswordStepProps extends NewPasswordNode {
  way: 'recovery' | 'register';
  /** The step where the customer gives their address, if they haven't. */
  first: string;
  /** Mails the first code, where no step before has done so. */
  request?: NotedRequest;
}

interface Typed {
  code: string;
  password: string;
  repeated: string;
}

/** What is wrong with each field. */
type Messages = Partial<Typed>;

const findWrong = ({ code, password, repeated }: Typed): Messages => ({
  code: isCode(code) ? undefined : 'Se requiere un código de acceso',
  password: wrongPassword(password),
  repeated: repeated === password ? undefined : 'Las contraseñas no coinciden.',
});

/** Gets the customer in with the code from their e-mail, and with the password that they want from now on. */
export function NewPasswordStep({ props, way, first, request }: NewPasswordStepProps) {
  const { style, label, placeholderBox, buttonText, context = '' } = props;
  const sheet = useStyles(style);
  const { hooks } = useExtension();
  const email = useGivenAddress(first);
  useFirstCode(email, request);
  const [typed, setTyped] = useState<Typed>({ code: '', password: '', repeated: '' });
  const [messages, setMessages] = useState<Messages>({});
  const [isLoading, run] = useBusy();
  const isMounted = useIsMounted();

  async function enter() {
    await hooks[context]?.({ hooks });
    const { code, password } = typed;
    const wrong = await enterAccount(way, { email, code, password }, hooks);
    return wrong && isMounted.current && setMessages({ code: sayWrong(wrong) });
  }

  function press() {
    const code = typed.code ? undefined : 'Por favor, ingresa el código OTP';
    const wrong = { ...findWrong(typed), code };
    setMessages(wrong);
    const said = wrong.password ?? wrong.repeated ?? wrong.code;
    return said ? sayWrong(said) : run(enter);
  }

  const field = (name: keyof Typed) => ({
    sheet,
    message: messages[name],
    value: typed[name],
    editable: !isLoading,
    onChangeText(text: string) {
      const now = { ...typed, [name]: text };
      const wrong = findWrong(now);
      setTyped(now);
      setMessages({ ...messages, [name]: wrong[name], repeated: wrong.repeated });
    },
  });
  const newPassword = {
    placeholder: props.placeholderPassword,
    autoComplete: 'new-password',
  } as const;

  return (
    <FormFlow style={sheet.form}>
      <CodeField {...field('code')} label={label} placeholder={placeholderBox} />
      <PasswordField {...field('password')} {...newPassword} label={props.labelPassword} />
      <PasswordField {...field('repeated')} {...newPassword} label={props.labelRepitPassword} />
      <StepButton sheet={sheet} text={buttonText} isLoading={isLoading} onPress={press} />
    </FormFlow>
  );
}
