import { useHook } from './useHook';

/** The storefront's way to its service. */
export const useFetcher = () => useHook(({ fetcher }) => fetcher);
