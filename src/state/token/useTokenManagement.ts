/** To be written by whoever builds the check: this is its shape. */
export function useTokenManagement(): { validateOAuthToken(): Promise<null | undefined> } {
  return { validateOAuthToken: async () => undefined };
}
