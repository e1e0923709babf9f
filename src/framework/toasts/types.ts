export type ToastType = 'success' | 'error' | 'add' | 'info' | 'infoDelete' | 'hiden';

export interface ToastOptions {
  /** "hiden" draws nothing: it serves as a timer through `onHide`. */
  type?: ToastType;
  /** The line of an error, and the title of an "info". */
  text1?: string;
  /** The line of every type but an error. */
  text2?: string;
  position?: 'top' | 'bottom';
  topOffset?: number;
  bottomOffset?: number;
  visibilityTime?: number;
  autoHide?: boolean;
  /** Runs once, however the toast goes: by time, closed, or when another takes its place. */
  onHide?: () => void;
  onPress?: () => void;
  /** An "info" has its close button only with `enableClose`. */
  props?: Record<string, unknown>;
}
