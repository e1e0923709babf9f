import { getStateFromPath, LinkingContext } from '@react-navigation/native';
import { use } from 'react';

/** `hasRoute` for what is drawn: the first screen is, before the navigation has started. */
export function useHasRoute(): (path: string) => boolean {
  const config = use(LinkingContext).options?.config;
  return (path) => !!config && getStateFromPath(path, config) !== undefined;
}
