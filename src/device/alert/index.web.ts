export const showAlert = (title: string, message?: string): void =>
  window.alert([title, message].filter(Boolean).join('\n\n'));
