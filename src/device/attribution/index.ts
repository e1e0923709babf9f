export interface AttributionOptions {
  devKey: string;
  appId: string;
  isDebug: boolean;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  timeToWaitForATTUserAuthorization: number;
}

/** Starts the attribution service. Does nothing in a build without its settings; never throws. */
export declare function startAttribution(options: AttributionOptions): void;
/** Reports a marketing event. Never throws. */
export declare function logAttributionEvent(name: string, values: Record<string, unknown>): void;
