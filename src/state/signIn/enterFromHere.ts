import { linkTo, navigation, openPath } from '@/framework/navigation/linkTo';

/**
 * Leads a guest into an account who needs one for what the open screen shows: once they are in, it opens again. The
 * first step carries its path, so who gives up on the way leaves that behind too.
 */
export function enterFromHere(first = '/auth/signin/vtex-auth'): void {
  const place = openPath();
  linkTo(place ? `${first}?next=${encodeURIComponent(place)}` : first);
}

/** The path of the screen that has led the customer into the steps of a sign-in, if one has. */
export function screenToReturnTo(): string | undefined {
  const root = navigation.isReady() ? navigation.getRootState() : undefined;
  const steps = root?.routes.find(({ name }) => name === 'auth')?.state?.routes ?? [];
  return steps
    .map(({ params }) => (params as { next?: string } | undefined)?.next)
    .find((next) => !!next);
}
