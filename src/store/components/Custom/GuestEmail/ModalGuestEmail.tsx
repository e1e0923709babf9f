/*
 * Asks a guest for an e-mail address in a sheet and, once the form reports that the address
 * already has an account, offers the sign-in in its place. The outer component mounts the inner
 * one only while the caller's flag is true, so what the inner one remembers is gone after a close.
 * `emailExist` joins the two halves: the form sets it, and it decides both which content is drawn
 * and what the sheet's own close does. The remaining steps pass untouched from the caller to the
 * form.
 */
import { useState } from 'react';
import { PixelRatio, ScrollView, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useStyles } from '@/framework/styles/useStyles';
import { enterFromHere } from '@/state/signIn/enterFromHere';
import { icons } from '@/store/components/common/Icons/icons';
import { useIsKeyboardOpen } from '@/store/components/common/Layout/useIsKeyboardOpen';
import { Button, Text } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { SheetRoom } from '@/store/components/common/Sheet/SheetRoom';
import { TOAST_TYPE_CONFIG } from '@/store/components/common/Toast/host/TOAST_TYPE_CONFIG';
import { ToastHost } from '@/store/components/common/Toast/ToastHost';
import { colours } from '@/theme/looks';

import type { GuestSteps } from '../SignIn/emailRoutes';
import { FormEmailValidate } from '../SignIn/FormEmailValidate';

/**
 * `setEmailExist` is left out because the sheet keeps that state itself and hands its own setter
 * to the form. The other steps come from the caller, among them `setShowModalGuestEmail`, which
 * closes the sheet.
 */
interface ModalGuestEmailProps extends Omit<GuestSteps, 'setEmailExist'> {
  showModalGuestEmail: boolean;
  /** The summary's sheet. */
  style: string;
}

/** Asks who isn't signed in for the e-mail address that the order goes by. */
export const ModalGuestEmail = ({ showModalGuestEmail, ...props }: ModalGuestEmailProps) =>
  // Each time it opens it starts anew, and nothing goes on once it is closed.
  showModalGuestEmail && <GuestEmail {...props} />;

function GuestEmail({ style, ...steps }: Omit<ModalGuestEmailProps, 'showModalGuestEmail'>) {
  const sheet = useStyles(style);
  const insets = useSafeAreaInsets();
  // An open keyboard covers what the system draws there.
  const bottom = useIsKeyboardOpen() ? 0 : insets.bottom;
  // A window 640 high counts as small, and so does a pixel ratio of 3.5, while 800 at a ratio of
  // exactly 3 does not. Small ones get a minimum height: with a bottom inset of 34 that is 280 +
  // 34 = 314, and 280 once the keyboard is open.
  const isSmall = useWindowDimensions().height <= 650 || PixelRatio.get() > 3;
  const [emailExist, setEmailExist] = useState(false);
  const close = () => steps.setShowModalGuestEmail(false);
  // Goes back to the form and leaves the sheet open. While the offer is up the sheet's own close
  // does this too, so it takes a second close to get out. The form was unmounted meanwhile and
  // starts afresh.
  const leaveSignIn = () => setEmailExist(false);

  // Asks the caller to close before the sign-in starts, so that the customer doesn't come back to
  // an open sheet.
  function signIn() {
    close();
    enterFromHere();
  }

  return (
    <SheetGround
      isOpen
      title="Correo electrónico"
      // Closes at once, since an iPhone opens the last offer only after that.
      animationType="none"
      onClose={emailExist ? leaveSignIn : close}
      lacksCross={emailExist}
    >
      <SheetRoom>
        <ScrollView
          style={[sheet.guest, isSmall && { minHeight: 280 + bottom }]}
          contentContainerStyle={[sheet.guestContent, { paddingBottom: 24 + bottom }]}
          // Else the first tap on the button only closes the keyboard.
          keyboardShouldPersistTaps="handled"
        >
          {emailExist ? (
            <>
              <Text style={sheet.guestText}>
                El correo ingresado existe en nuestros registros, favor ingrese sus credenciales
                para continuar con tu pago
              </Text>
              <Button style={sheet.guestSignIn} onPress={signIn}>
                <Text style={sheet.guestSignInText}>Continuar</Text>
              </Button>
              <Button style={sheet.guestBack} onPress={leaveSignIn}>
                <Text style={sheet.guestBackText}>Volver</Text>
              </Button>
            </>
          ) : (
            <>
              <Button style={sheet.guestClose} accessibilityLabel="Cerrar" onPress={close}>
                <icons.CloseModal stroke={colours.quiet} />
              </Button>
              <Text style={sheet.guestTitle} accessibilityRole="header">
                {'Ingresa tu correo electrónico \n para continuar'}
              </Text>
              <FormEmailValidate
                props={{
                  ...steps,
                  setEmailExist,
                  context: 'useValidateExistAccount',
                  route: 'cartSummary',
                  buttonText: 'Continuar',
                  placeholderBox: 'Correo eléctronico',
                  style: 'validate-guest-email',
                }}
              />
            </>
          )}
        </ScrollView>
      </SheetRoom>
      <ToastHost config={TOAST_TYPE_CONFIG} />
    </SheetGround>
  );
}
