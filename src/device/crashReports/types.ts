/** The service that failures are reported to. Each operation rejects when it refuses that. */
export interface CrashReporter {
  setAttributes(attributes: Record<string, string>): Promise<void>;
  /** Records a failure that didn't end the app. */
  recordError(error: Error): Promise<void>;
}
