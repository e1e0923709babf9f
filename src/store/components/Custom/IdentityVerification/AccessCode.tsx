/*
 * Draws a sheet that leads a customer through two steps: first their document, then the code sent
 * for it. useVerification holds the typed values, the errors and the calls, and its `sent` decides
 * which step is drawn. Both steps get the same props from AccessCode, and the one button at the
 * foot serves both through isReady and goOn. A proof ends in setStatus(false), while giving up
 * goes through onPutOff or a question first. Two notices lie over the steps, one for leaving and
 * one for the last wrong code.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useEffect, useState } from 'react';
import {
  Keyboard,
  type LayoutChangeEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { outOfReach } from '@/device/modal/Coverable';
import { useLastingScreen } from '@/framework/screens/useCurrentBlock';
import { useStyles } from '@/framework/styles/useStyles';
import { documentOptions } from '@/state/customer/documentNames';
import { hideEmail, hidePhone } from '@/state/identity/hideContact';
import type { SentCode } from '@/state/identity/proveIdentity';
import { icons } from '@/store/components/common/Icons/icons';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { useIsKeyboardOpen } from '@/store/components/common/Layout/useIsKeyboardOpen';
import { InSheet } from '@/store/components/common/Notice/NoticeModal';
import { Button, LiveText, Text } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { SheetRoom } from '@/store/components/common/Sheet/SheetRoom';
import { useFieldInSight } from '@/store/components/common/StoreForm/useFieldInSight';

import { Dropdown } from '../Places/Dropdown';
import { ExitVerificationModal } from './ExitVerificationModal';
import { FailedVerificationModal } from './FailedVerificationModal';
import { useVerification, type Verification } from './useVerification';
import { ValidateInput } from './ValidateInput';

interface AccessCodeProps {
  /** Called with false once the customer has proved who they are. */
  setStatus: (isShown: false) => void;
  /** Closes the sheet where one can do without the proof. From any other place whoever gives up goes home. */
  onPutOff?: () => void;
}

/**
 * Serves as the sheet's own title and as the heading inside it.
 */
const title = 'Verificación de identidad';

/**
 * Has the customer prove who they are, with a code that goes to whom their document belongs. It brings its own sheet,
 * which opens with it: draw it only while it is wanted.
 */
export function AccessCode({ setStatus, onPutOff }: AccessCodeProps) {
  useLastingScreen();
  const sheet = useStyles('access-code-styles');
  // The sheet closes while another screen is in front. Who gives up is led home, and finds it here again.
  const isFocused = useIsFocused();
  // While nobody types, the content takes at least 55% of the window, so 440 of a height of 800,
  // and the short steps don't make the sheet jump. With the keyboard open that minimum goes, for
  // there is less room to fill.
  const { height } = useWindowDimensions();
  const isTyping = useIsKeyboardOpen();
  const verification = useVerification(() => setStatus(false));
  // `sent` is empty until a code has gone out, and the way back to the document is drawn only once
  // it is set.
  const { sent, message, isReady, isLoading, goOn, hasFailed, setFailed } = verification;
  const [isLeaving, setLeaving] = useState(false);
  // Names the field while the code is wrong, and nothing otherwise. One name is enough, since only
  // one step with one text field is drawn at a time.
  const { scroll, onPlace, onFocus } = useFieldInSight(
    verification.otpCodeError ? 'field' : undefined,
  );
  // Spread into whichever step is drawn, so that both fields measure, focus and submit alike.
  const step = {
    verification,
    field: {
      // A layout's y counts from the parent view. The steps return fragments, so they put no view
      // of their own between the field and the scroll's content; a wrapper there could change what
      // is measured.
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => onPlace('field', nativeEvent.layout.y),
      onFocus: () => onFocus('field'),
      returnKeyType: 'go',
      // The key works even while the button is disabled, so without this check a half-typed
      // document or code would be sent.
      onSubmitEditing: () => isReady && goOn(),
    } as const,
  };
  // While either notice is open, the steps behind it are put out of reach. The notices are drawn
  // beside that room and not within it, or they would be out of reach as well.
  const hasNotice = isLeaving || hasFailed;
  // Without onPutOff this asks before it leaves, and asking to close once more takes the question
  // back. With onPutOff no question is asked, because nobody is led away.
  const close = onPutOff ?? (() => setLeaving(!isLeaving));

  // A field may still have the focus when a notice opens, and its keyboard would stay up over the
  // notice.
  useEffect(() => {
    if (hasNotice) Keyboard.dismiss();
  }, [hasNotice]);

  return (
    <SheetGround isOpen={isFocused} title={title} animationType="slide" onClose={close}>
      <View style={styles.room} {...(hasNotice && outOfReach)}>
        <SheetRoom style={sheet.overlayModalAccessCode}>
          <FootRoom
            style={[sheet.contentModalAccessCode, !isTyping && { minHeight: height * 0.55 }]}
          >
            <View style={sheet.head}>
              {sent && (
                <Button style={sheet.back} onPress={verification.goBack}>
                  <icons.BackIcon width={30} height={30} stroke={sheet.backText?.color} />
                  <Text style={sheet.backText}>Volver</Text>
                </Button>
              )}
              <Button style={sheet.close} accessibilityLabel="Cerrar" hitSlop={25} onPress={close}>
                <icons.ExitIcon />
              </Button>
            </View>
            <ScrollView
              ref={scroll}
              style={sheet.scroll}
              contentContainerStyle={sheet.scrollContent}
              // Else the first tap on a list only closes the keyboard.
              keyboardShouldPersistTaps="handled"
            >
              <Text style={sheet.title} accessibilityRole="header">
                {title}
              </Text>
              <Text style={sheet.text}>
                Para garantizar tu seguridad es necesario verificar tu identidad.
              </Text>
              {sent ? (
                <CodeFields {...step} sent={sent} />
              ) : (
                <>
                  <DividerLine style="divider-user-verify" />
                  <DocumentFields {...step} />
                </>
              )}
            </ScrollView>
            <View style={sheet.foot}>
              <LiveText style={message ? sheet.message : undefined}>{message}</LiveText>
              <Button
                style={[sheet.button, !isReady && sheet.buttonDisabled]}
                accessibilityLabel="Continuar"
                disabled={!isReady}
                isLoading={isLoading}
                onPress={goOn}
              >
                <Text style={[sheet.textButton, !isReady && sheet.textButtonDisabled]}>
                  Continuar
                </Text>
              </Button>
            </View>
          </FootRoom>
        </SheetRoom>
      </View>
      <InSheet value>
        <FailedVerificationModal {...verification} showModal={hasFailed} setShowModal={setFailed} />
        <ExitVerificationModal showModal={isLeaving} setShowModal={setLeaving} />
      </InSheet>
    </SheetGround>
  );
}

interface StepProps {
  /**
   * Carries the state of both steps, so what was typed in one outlasts the switch to the other:
   * the steps keep nothing themselves.
   */
  verification: Verification;
  /** Keeps the step's one text field above the keyboard, whose key does what the button does. */
  field: Partial<ComponentProps<typeof ValidateInput>>;
}

/** Asks for the document that the customer is known by. */
function DocumentFields({ verification, field }: StepProps) {
  const sheet = useStyles('access-code-styles');
  // Choosing a type and typing a number only change the state in useVerification. Nothing is sent
  // until goOn.
  const { documentType, setDocumentType, documentNumber, setDocumentNumber } = verification;
  return (
    <>
      <Dropdown
        name="documentType"
        label="Tipo de documento"
        placeholderProp="Selecciona una opción"
        options={documentOptions}
        value={documentType}
        onChange={setDocumentType}
        style={sheet}
      />
      <ValidateInput
        {...field}
        name="documentNumber"
        label="Número de documento"
        placeholder="Escribe el número del documento"
        autoComplete="off"
        textContentType="none"
        value={documentNumber}
        onChange={(_, text) => setDocumentNumber(text)}
      />
    </>
  );
}

/** Asks for the code, and says where it went. */
function CodeFields({ verification, sent, field }: StepProps & { sent: SentCode }) {
  const sheet = useStyles('access-code-styles');
  const { attempts, secondsToResend, resend, accessCode, setAccessCode } = verification;
  // The service may leave out either one. A missing phone becomes an empty text for hidePhone, and
  // a missing email is replaced by words instead of a mask.
  const { phone = '', email } = sent;
  // At 0 the button can be pressed again. Until then it is disabled and its text counts the
  // seconds, as in "Reenviar código en 59 segundos".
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
        <LiveText style={sheet.attempts}>
          Quedan {attempts} {attempts === 1 ? 'intento' : 'intentos'}
        </LiveText>
      )}
      <ValidateInput
        {...field}
        name="accessCode"
        value={accessCode}
        onChange={(_, text) => setAccessCode(text)}
        error={verification.otpCodeError}
      />
    </>
  );
}

/**
 * With box-none the room takes no touches itself, only its children do. It fills the whole sheet,
 * so otherwise it would catch every tap beside the content.
 */
const styles = StyleSheet.create({ room: { flex: 1, pointerEvents: 'box-none' } });
