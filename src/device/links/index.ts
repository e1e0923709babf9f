/** The URL that launched the app, if one did. */
export declare function launchUrl(): Promise<string | null>;
/** URLs that reach the running app. Gives back what ends the subscription. */
export declare function onUrl(listener: (url: string) => void): () => void;
