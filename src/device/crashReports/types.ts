/** Each operation rejects when the crash reporter refuses it. */
export interface CrashReporter {
  setAttributes(attributes: Record<string, string>): Promise<void>;
  /** Records a failure that didn't end the app. */
  recordError(error: Error): Promise<void>;
}
