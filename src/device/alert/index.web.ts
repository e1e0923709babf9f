export function showAlert(title: string, message?: string, onClose?: () => void): void {
  window.alert([title, message].filter(Boolean).join('\n\n'));
  onClose?.();
}
