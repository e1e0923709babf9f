/** A browser has no such question. */
export const requestTracking = async (): Promise<void> => {};
