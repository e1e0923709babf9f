import { useState } from 'react';
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { askHookTwice } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { tell } from '@/framework/toasts/topToasts';
import { VariantInput } from '@/store/components/common/InputVariants/VariantInput';
import { Button, Text } from '@/store/components/common/primitives';
import { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { emailRoutes, type GuestSteps } from './emailRoutes';
import { isEmailAddress } from './isEmailAddress';

interface FormEmailValidateNode extends BlockNode {
  props: Partial<GuestSteps> & {
    /** The screen's hook that finds the accounts with an address. */
    context: string;
    /** What becomes of the address then. */
    route: keyof typeof emailRoutes;
    buttonText: string;
    placeholderBox: string;
    placeholderTextColor?: string;
    style: string;
  };
}

const invalid = 'Debe ser un email válido';
const unchecked = 'No pudimos revisar tu correo. Intenta de nuevo.';

/** Asks for an e-mail address, and whether it has an account. */
export function FormEmailValidate({ props }: FormEmailValidateNode) {
  const { context, route, buttonText, placeholderBox, placeholderTextColor = '#808080' } = props;
  const sheet = useStyles(props.style);
  const { hooks } = useExtension();
  const { StateMachine, Navigation } = useCommons();
  const [text, setText] = useState(
    () => StateMachine.getData('authentication')?.context.user?.email ?? '',
  );
  const [message, setMessage] = useState<string>();
  const [isLoading, run] = useBusy();
  const isMounted = useIsMounted();
  // Keyboards put a blank behind a word that they complete.
  const email = text.trim();

  async function check() {
    const found = await askHookTwice<{ email?: string }[]>(hooks, context, { env: { email } });
    if (!isMounted.current) return;
    if (found.came !== 'answer' || !Array.isArray(found.answer)) {
      setMessage(unchecked);
      return;
    }
    const isRegistered = !!found.answer[0]?.email;
    const isWanted = () => isMounted.current;
    const checked = { email, isRegistered, isWanted, StateMachine, Navigation, steps: props };
    await emailRoutes[route](checked);
    if (isRegistered) {
      tell('El correo electrónico ya se encuentra\n registrado en Norvanta.', { type: 'success' });
    }
  }

  function press() {
    setMessage(isEmailAddress(email) ? undefined : invalid);
    if (isEmailAddress(email)) run(check);
  }

  return (
    <View style={sheet.form}>
      <View style={[sheet.box, !!message && sheet.wrongBox]}>
        <VariantInput
          field={{
            placeholder: placeholderBox,
            styles: sheet,
            isInvalid: !!message,
            value: text,
            onChangeText(typed: string) {
              setText(typed);
              setMessage(isEmailAddress(typed.trim()) ? undefined : invalid);
            },
          }}
          styles={sheet.input}
          placeholder={placeholderBox}
          placeholderTextColor={placeholderTextColor}
          editable={!isLoading}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="go"
          submitBehavior="submit"
          onSubmitEditing={press}
        />
      </View>
      <Text style={sheet.error} accessibilityLiveRegion="polite">
        {message}
      </Text>
      <Button
        style={sheet.button}
        accessibilityLabel={buttonText}
        isLoading={isLoading}
        onPress={press}
      >
        <Text style={sheet.buttonText}>{buttonText}</Text>
      </Button>
    </View>
  );
}
