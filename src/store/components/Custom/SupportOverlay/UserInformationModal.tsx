import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { showShortNotice } from '@/device/shortNotice';
import { onUncaughtFailure } from '@/device/uncaughtFailures';
import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { useHasBeenSeen } from '@/framework/screens/FirstSight';
import { messageOf } from '@/framework/telemetry/messageOf';
import { useSupportInformation } from '@/state/support/useSupportInformation';
import { useFootInset } from '@/store/components/common/Layout/useFootRoom';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, shadow, texts } from '@/theme/looks';

import { InformationWindow } from './InformationWindow';

interface UserInformationModalNode extends BlockNode {
  props?: {
    isActive?: boolean;
    /** The e-mail address of the one account that sees the button. */
    emailIdentification?: string;
  };
}

/** Shows the support team what the app and the platform hold of their account. */
export function UserInformationModal({ props }: UserInformationModalNode) {
  const { isActive = false, emailIdentification = '' } = props ?? {};
  const customer = useCommons().StateMachine.getData('authentication');
  const information = useSupportInformation();
  const footInset = useFootInset();

  // Every customer sees what a failure says, not only the support's account, so that they can report it.
  const isTelling = useHasBeenSeen() && isActive;
  useEffect(() => (isTelling ? onUncaughtFailure(tellFailure) : undefined), [isTelling]);

  const email = customer?.value === 'authorized' && customer.context.user?.email;
  const isSupport = email && email.toLowerCase() === emailIdentification.toLowerCase();
  if (!isActive || !isSupport) return null;
  return (
    <>
      <Button
        style={[styles.button, { marginBottom: footInset }]}
        accessibilityLabel="Información para soporte"
        onPress={information.getAddressOrderForm}
      >
        <Text style={styles.sign}>!</Text>
      </Button>
      <InformationWindow {...information} />
    </>
  );
}

function tellFailure(failure: unknown) {
  const message = messageOf(failure);
  showShortNotice(`Error: ${message}`);
  console.log('Error global:', message);
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 1000,
    left: 10,
    bottom: '5%',
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: colours.action,
    boxShadow: shadow,
  },
  sign: { ...texts.screenTitle, color: colours.ground },
});
