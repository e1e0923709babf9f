import { systemName } from '@/device/platform';
import { stateMachines } from '@/framework/machines/stateMachines';
import { linkTo } from '@/framework/navigation/linkTo';
import { showToastSuccess } from '@/framework/toasts/showToastSuccess';
import { toastHost, useToastState } from '@/framework/toasts/toastHost';

import { signedInUser } from '../session/signedInUser';

export interface Invitation {
  titleToast?: string;
  descriptionToast?: string;
  urlToast?: string;
  enableClose?: boolean;
}

/** How often the invitation shows after a sign-in. */
const mostVisits = 3;

/**
 * Invites a customer without the loyalty card to join, on their first visits after a sign-in. Gives back what takes
 * the invitation away.
 */
export function inviteToProgramme(invitation: Invitation): (() => void) | undefined {
  const visits = stateMachines.getData('geoManager')?.context.visits;
  if (signedInUser()?.isAmbrel !== false || visits === undefined || visits >= mostVisits) {
    return undefined;
  }
  // A notice that is shown already stays. The invitation can wait for another visit.
  if (useToastState.getState().shown) return undefined;
  let isShown = true;
  const { titleToast, descriptionToast, urlToast, enableClose } = invitation;
  showToastSuccess({
    type: 'info',
    text1: titleToast,
    text2: descriptionToast,
    autoHide: false,
    position: 'top',
    topOffset: systemName === 'android' ? 35 : 85,
    visibilityTime: 4000,
    props: { urlToast, enableClose },
    onPress: urlToast ? () => linkTo(urlToast) : undefined,
    onHide: () => (isShown = false),
  });
  stateMachines.send('geoManager', 'SAVE-USER-VISITS', { visits: visits + 1 });
  return () => {
    if (isShown) toastHost.hide();
  };
}
