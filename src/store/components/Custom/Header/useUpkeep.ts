/** What the home sees to whenever it comes to the front. */
export function useUpkeep(): { isLoadingAddress: boolean } {
  return { isLoadingAddress: false };
}
