import type { ReactNode } from 'react';

import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useIsMember } from '@/state/customer/useIsMember';
import { SignInButton } from '@/store/components/common/Notice/SignInButton';
import { colours, mainButton, mainButtonText } from '@/theme/looks';

import { Benefits } from './Benefits';
import { RegisterLink } from './RegisterLink';

interface ForMembersProps {
  /** What a guest signs in for, as in "Inicia sesión para ver tus puntos". */
  what: string;
  children: ReactNode;
}

/** Shows its children to members of the loyalty programme alone: a link can lead anybody there. */
export function ForMembers({ what, children }: ForMembersProps) {
  const isSignedIn = useIsSignedIn();
  const isMember = useIsMember();

  if (!isSignedIn) {
    return (
      <Benefits title={`Inicia sesión para ver ${what}`}>
        <SignInButton />
        <RegisterLink style={otherButton} textStyle={otherButtonText} />
      </Benefits>
    );
  }
  if (isMember === false) {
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
