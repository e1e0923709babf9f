export interface ErrorReport {
  segment: string;
  tipo: string;
  /** A Spanish sentence for people. */
  mensaje: string;
  attributes?: Record<string, string>;
}

/** Records a failure on the crash reporter. Never rejects. */
export declare function reportError(report: ErrorReport): Promise<void>;
