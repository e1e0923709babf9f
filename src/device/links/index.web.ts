export { openUrl } from './openUrl';

/** The navigation reads the page's address itself. */
export const launchUrl = async (): Promise<string | null> => null;

export const onUrl = (_listener: (url: string) => void) => () => {};
