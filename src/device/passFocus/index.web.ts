/**
 * Brings the focus of somebody who uses a keyboard to a field: the button that they press is about to go, or to be
 * disabled, and the browser would begin anew at the top. After a tap nothing changes, since the field would open the
 * phone's keyboard.
 */
export function passFocus(to: { focus(): void } | null): void {
  if (document.activeElement?.matches(':focus-visible')) to?.focus();
}
