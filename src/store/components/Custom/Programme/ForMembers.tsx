import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { getAmbrelClient } from '@/state/customer/getAmbrelClient';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';
import { Link, Text } from '@/store/components/common/primitives';
import { colours, mainButton, mainButtonText, texts } from '@/theme/looks';

interface ForMembersProps {
  /** What a guest signs in for, as in "Inicia sesión para ver tus puntos". */
  what: string;
  children: ReactNode;
}

/** What the loyalty programme has for its members alone: a link can lead anybody there. */
export function ForMembers({ what, children }: ForMembersProps) {
  const isSignedIn = useIsSignedIn();
  const user = useCommons().StateMachine.getData('authentication')?.context.user;
  const { hooks } = useExtension();
  // They may have joined since it was last looked up.
  const lookUp = useEffectEvent(() => getAmbrelClient(hooks));
  useEffect(() => {
    if (isSignedIn) lookUp();
  }, [isSignedIn]);

  if (!isSignedIn) return <SignInNote text={`Inicia sesión para ver ${what}`} />;
  return user?.isAmbrel === false ? <JoinNote /> : children;
}

const JoinNote = () => (
  <View style={styles.screen}>
    <Text style={styles.title} accessibilityRole="header">
      Aún no eres Cliente Puntos Norvanta
    </Text>
    <Text style={styles.text}>
      Por cada $100 en compras acumulas 1 punto, y con tus puntos pagas parte de las siguientes.
    </Text>
    <Link href="/my-account/customer" style={{ container: styles.button }}>
      <Text style={mainButtonText}>Registrarme</Text>
    </Link>
    <Link href="/know-more-qp" style={{ container: styles.otherButton }}>
      <Text style={styles.otherButtonText}>Conoce los beneficios</Text>
    </Link>
  </View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 32,
    backgroundColor: colours.ground,
  },
  title: { ...texts.screenTitle, textAlign: 'center' },
  text: { ...texts.body, lineHeight: 20, textAlign: 'center', color: colours.quiet },
  button: mainButton,
  otherButton: { ...mainButton, backgroundColor: colours.ground },
  otherButtonText: { ...mainButtonText, color: colours.choice },
});
