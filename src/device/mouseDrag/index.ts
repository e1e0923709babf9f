/** A finger pulls strips without help. */
export function letMouseDragStrips(): void {}
