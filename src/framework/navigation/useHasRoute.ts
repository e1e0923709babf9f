import { LinkingContext } from '@react-navigation/native';
import { use } from 'react';

/** `hasRoute` for what is drawn: the first screen is, before the navigation has started. */
export function useHasRoute(): (path: string) => boolean {
  const { options } = use(LinkingContext);
  return (path) => options?.getStateFromPath?.(path, options.config) !== undefined;
}
