/** Reports once at the start and at every change. `null`: not known. Gives back what ends it. */
export declare function onReachabilityChange(
  listener: (connected: boolean | null) => void,
): () => void;

/** "wifi", "cellular", "none", "unknown" … */
export declare function connectionType(): Promise<string>;
