const pending: string[] = [];

/** Keeps a link that no route takes, for the screens that read other forms. */
export const enqueueEvent = (url: string): void => void pending.push(url);
export const dequeueEvent = (): string | undefined => pending.shift();
