/*
 * Chooses what the account screen shows: the guest's menu, the customer's menu, a loading picture
 * or a failure with a retry. The choice rests on the session, on whether the profile has a name,
 * and on the loading state from `useAccountUpkeep`. The node's children are split in two: some
 * become the content of the question about signing out, the others stand below the line that asks
 * it. Beside this, an invitation can go out whenever the screen gains focus, and the versions can
 * be shown at the foot.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import { getData } from '@/framework/document/getData';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import type { BlockNode, FrameworkPayload, Sheet } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';
import { hasName } from '@/state/customer/hasName';
import { type Invitation, inviteToProgramme } from '@/state/customer/inviteToProgramme';
import { isSignedIn } from '@/state/session/isSignedIn';
import { signedInUser } from '@/state/session/signedInUser';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { icons } from '@/store/components/common/Icons/icons';
import { LoadingWithLogo } from '@/store/components/common/Loading/LoadingWithLogo';
import { NoticeBox } from '@/store/components/common/Notice/NoticeBox';
import { Text } from '@/store/components/common/primitives';

import { CustomerMenu, type CustomerMenuProps } from './CustomerMenu';
import { GuestMenu, type GuestMenuProps } from './GuestMenu';
import { MenuLine } from './MenuLine';
import { useAccountUpkeep } from './useAccountUpkeep';

interface ProfileCustomerNode extends BlockNode {
  /** The node's children ask whether to sign out. Those that open a modal of their own stand below "Cerrar sesión". */
  props?: CustomerMenuProps &
    GuestMenuProps &
    Invitation & { style?: string; showAmbrelToast?: boolean } & BlockNode['props'];
}

/** The account: an invitation for guests, and for customers the way to all that is theirs. */
export function ProfileCustomer(node: ProfileCustomerNode) {
  // A node may come without props. The empty object then leaves each flag unset, so what depends
  // on a flag stays hidden.
  const { props = {} } = node;
  const styles = useStyles(props.style);
  const { StateMachine, UI } = useCommons();
  const user = signedInUser(StateMachine);
  const { isLoading, retry } = useAccountUpkeep();
  const showsDetails = useCmsConfigStore(({ context }) => context?.configCMS?.showDetails);
  const question = useStyles('account-question');
  const children = useChildren(node);
  // Looks up the drawn child by its place in the node, so `children` has to keep the order and the
  // number of `node.children`. With a text first and a modal second, index 0 goes into the
  // question and index 1 below the line.
  const opensModal = (index: number) => node.children?.[index]?.componentName === 'modal';
  // The hook is called in any case, as React demands, and gets undefined where there is nothing to
  // invite to.
  useInvitation(props.showAmbrelToast ? props : undefined);

  const askWhetherToSignOut = () =>
    UI.openModal?.({
      name: 'Cerrar sesión',
      content: (
        <NoticeBox style={question.gridContainer}>
          {children.filter((_, index) => !opensModal(index))}
        </NoticeBox>
      ),
    });
  // Made once for two places: the end of the customer's menu and the failure below, where someone
  // whose profile won't load must still be able to sign out.
  const waysOut = (
    <>
      <MenuLine
        title="Cerrar sesión"
        icon={<icons.LogOutIcon />}
        styles={styles}
        onPress={askWhetherToSignOut}
      />
      {children.filter((_, index) => opensModal(index))}
    </>
  );

  function draw() {
    // The session is asked before the profile, so whoever isn't signed in gets the guest's menu
    // whatever `user` holds.
    if (!isSignedIn(StateMachine)) return <GuestMenu props={props} styles={styles} />;
    // Comes before the check for loading, so a menu that can already be drawn isn't replaced by
    // the loading picture while `isLoading` is true.
    if (user && hasName(user)) {
      return <CustomerMenu flags={props} styles={styles} user={user} waysOut={waysOut} />;
    }
    // From here on there is no profile with a name. While it loads that is no failure yet;
    // afterwards the customer is offered a retry.
    if (isLoading) return <LoadingWithLogo />;
    return (
      <>
        <LoadFailure title="No pudimos cargar tu cuenta" retry={retry} />
        {waysOut}
      </>
    );
  }

  return (
    <View style={styles.containerAuthenticated}>
      {draw()}
      {showsDetails && <VersionDetails styles={styles} />}
    </View>
  );
}

/** Invites to the loyalty programme once for each visit, until the screen is left. */
function useInvitation(invitation?: Invitation): void {
  const isFocused = useIsFocused();
  // Reads the invitation of the latest draw without making it a dependency. A redraw with new
  // props therefore doesn't invite a second time.
  const invite = useEffectEvent(() => (invitation ? inviteToProgramme(invitation) : undefined));
  // Runs when the focus changes. What `invite` returns goes to React as the cleanup, which runs
  // when the focus is lost or the screen is unmounted.
  useEffect(() => (isFocused ? invite() : undefined), [isFocused]);
}

/** Which content and which app the customer has, for who looks into a fault. */
function VersionDetails({ styles }: { styles: Sheet }) {
  // Both versions are undefined until the data arrives, and stay so if it can't be read: the
  // labels then stand alone.
  const [{ versionBlock, versionApp }, setVersions] = useState<FrameworkPayload>({});
  useEffect(() => {
    getData().then(setVersions, (error) => console.warn('No version is known', error));
  }, []);
  return (
    <View style={styles.containerVersionCMS}>
      <Text style={styles.textVersionCMS}>Block Versión: {versionBlock as string}</Text>
      <Text style={styles.textVersionCMS}>App Versión: {versionApp as string}</Text>
    </View>
  );
}
