/*
 * Draws the step that takes the access code, with the masked phone and email it went to, the
 * button for another code and the attempts left. It keeps no state: values and actions come from
 * `verification`, and what is typed goes straight back there.
 */
import { useStyles } from '@/framework/styles/useStyles';
import { hideEmail, hidePhone } from '@/state/identity/hideContact';
import type { SentCode } from '@/state/identity/proveIdentity';
import { Button, Text } from '@/store/components/common/primitives';

import type { StepProps } from './StepProps';
import { ValidateInput } from './ValidateInput';

/**
 * `sent` is required here, so the step can be drawn only after a code has gone out.
 */
interface CodeFieldsProps extends StepProps {
  sent: SentCode;
}

/** Asks for the code, and says where it went. */
export function CodeFields({ verification, sent, sight }: CodeFieldsProps) {
  const sheet = useStyles('access-code-styles');
  const { attempts, secondsToResend, resend, accessCode, setAccessCode } = verification;
  // Without a phone hidePhone gets an empty text; without an email the sentence falls back on
  // general words.
  const { phone = '', email } = sent;
  // The wait disables the button and changes its text together, so both turn at 0 seconds.
  const isWaiting = secondsToResend > 0;
  return (
    <>
      <Text style={sheet.sentTo}>
        Hemos enviamos el código de acceso al número{' '}
        <Text style={sheet.bold}>{hidePhone(phone)}</Text> y también{' '}
        <Text style={sheet.bold}>{email ? hideEmail(email) : 'a tu correo electrónico'}</Text>
      </Text>
      <Button style={sheet.resend} disabled={isWaiting} onPress={resend}>
        <Text style={isWaiting ? sheet.waitText : sheet.resendText}>
          {isWaiting ? `Reenviar código en ${secondsToResend} segundos` : 'Reenviar código'}
        </Text>
      </Button>
      {attempts && (
        <Text style={sheet.attempts} accessibilityLiveRegion="polite">
          Quedan {attempts} {attempts === 1 ? 'intento' : 'intentos'}
        </Text>
      )}
      <ValidateInput
        {...sight}
        name="accessCode"
        value={accessCode}
        onChange={(_, text) => setAccessCode(text)}
        error={verification.otpCodeError}
      />
    </>
  );
}
