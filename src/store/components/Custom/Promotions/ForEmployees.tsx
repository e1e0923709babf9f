import type { ReactNode } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { nothing } from '@/framework/requests/Reply';
import { useReading } from '@/framework/requests/useReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { checkEmployee } from '@/state/customer/checkEmployee';
import { loadProfile } from '@/state/customer/loadProfile';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';
import { signedInUser } from '@/state/session/signedInUser';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { EmptyPointsIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { ScreenNote } from '@/store/components/common/Notice/ScreenNote';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';
import { Link, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

import { AwaitedPromotions } from './AwaitedPromotions';

type Draw = (user: AuthenticationUser) => ReactNode;

/** Shows its children to those who work for the chain alone: a link can lead anybody there. */
export const ForEmployees = ({ children }: { children: Draw }) =>
  useIsSignedIn() ? (
    <OfCustomer>{children}</OfCustomer>
  ) : (
    <SignInNote text="Inicia sesión para ver tus promociones" />
  );

function OfCustomer({ children }: { children: Draw }) {
  const { hooks } = useExtension();
  const user = useCommons().StateMachine.getData('authentication')?.context.user;
  const { reading, readAgain } = useReading(async () => {
    // Employees are known by their document, which an app that a link has opened may not have yet.
    await loadProfile(hooks);
    return signedInUser()?.onLoaderData ? checkEmployee(hooks) : nothing;
  });

  if (user?.isEmployee) return children(user);
  if (reading === 'running') return <AwaitedPromotions />;
  if (reading === 'failed') {
    return <LoadFailure fillsScreen title="No pudimos cargar tus promociones" retry={readAgain} />;
  }
  return (
    <ScreenNote
      Drawing={EmptyPointsIcon}
      title="Estas promociones son para quienes trabajan en Norvanta"
    >
      <Link style={{ container: mainButton }}>
        <Text style={mainButtonText}>Ir al inicio</Text>
      </Link>
    </ScreenNote>
  );
}
