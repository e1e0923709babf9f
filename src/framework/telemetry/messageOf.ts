/** What a failure says about itself, if anything. */
export const messageOf = (error: unknown): string =>
  (error as { message?: string } | undefined)?.message || 'Unknown';
