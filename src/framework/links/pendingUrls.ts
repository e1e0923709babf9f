const pending: string[] = [];

/** Links that no route takes wait here for the screens that read other forms. */
export const enqueueEvent = (url: string): void => void pending.push(url);
export const dequeueEvent = (): string | undefined => pending.shift();
