import { useCommons } from '@/framework/commerce/useCommons';

/** Opens the list of a search. Who searches again from there is still searching: one step back leaves all of it. */
export function useOpenSearch(): (path: string) => void {
  const { Navigation } = useCommons();
  return (path) => {
    const isSearching = Navigation.route()?.params?.term !== undefined;
    Navigation.linkTo(path, { replace: isSearching });
  };
}
