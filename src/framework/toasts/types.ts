export type ToastType = 'success' | 'error' | 'add' | 'info' | 'infoDelete' | 'hiden';

export interface ToastOptions {
  /** "hiden" draws nothing: it serves as a timer through `onHide`. */
  type?: ToastType;
  /** The line of an error. */
  text1?: string;
  /** The line of every other type. */
  text2?: string;
  position?: 'top' | 'bottom';
  topOffset?: number;
  bottomOffset?: number;
  visibilityTime?: number;
  autoHide?: boolean;
  onHide?: () => void;
  onPress?: () => void;
  props?: Record<string, unknown>;
}
