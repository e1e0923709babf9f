import { linkTo, navigation, openPath } from '@/framework/navigation/linkTo';

/**
 * Has a guest sign in who needs an account for what the open screen shows, which opens again afterwards. Its path is a
 * parameter of the first step, and so is forgotten when they give up.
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
