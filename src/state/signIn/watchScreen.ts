import { navigation } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';

import { isSignedIn } from '../session/isSignedIn';
import { forgetHalfSignIn } from './forgetHalfSignIn';

/**
 * Tells of a sign-in that is under way whether its customer has gone to another screen: they may go on there as a guest,
 * or as somebody else. What has proved who they were is forgotten then.
 */
export function watchScreen(): { hasLeft: () => boolean; end: () => void } {
  const isElsewhere = watchForLeaving();
  let hasLeft = false;
  const end = navigation.addListener('state', () => {
    // Once they are signed in, the app itself opens another screen.
    if (hasLeft || isSignedIn() || !isElsewhere()) return;
    hasLeft = true;
    void forgetHalfSignIn();
  });
  return { hasLeft: () => hasLeft, end };
}
