export interface PushMessage {
  data?: { store?: string | number; slug?: string; category?: string; collectionId?: string };
  notification?: { title?: string; body?: string; image?: string };
}

/** Messages that arrive while the app is in the foreground. Gives back what ends the subscription. */
export declare function onForegroundMessage(listener: (message: PushMessage) => void): () => void;
/** The message whose tap launched the app, once; then nothing. */
export declare function initialMessage(): Promise<PushMessage | null>;
