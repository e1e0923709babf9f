import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { getAmbrelClient } from '@/state/customer/getAmbrelClient';
import { Link, Text } from '@/store/components/common/primitives';
import { colours, mainButton, mainButtonText } from '@/theme/looks';

import { Benefits } from './Benefits';
import { RegisterLink } from './RegisterLink';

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

  if (!isSignedIn) {
    return (
      <Benefits title={`Inicia sesión para ver ${what}`}>
        <Link href="/auth/signin/vtex-auth" style={{ container: mainButton }}>
          <Text style={mainButtonText}>Iniciar sesión</Text>
        </Link>
        <RegisterLink style={otherButton} textStyle={otherButtonText} />
      </Benefits>
    );
  }
  if (user?.isAmbrel === false) {
    return (
      <Benefits title="Aún no eres Cliente Puntos Norvanta">
        <RegisterLink style={mainButton} textStyle={mainButtonText} />
      </Benefits>
    );
  }
  return children;
}

const otherButton = { ...mainButton, backgroundColor: colours.ground };
const otherButtonText = { ...mainButtonText, color: colours.choice };
