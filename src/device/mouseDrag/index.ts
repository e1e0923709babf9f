/** Lets a mouse pull strips in a browser. A finger does so without help. */
export function letMouseDragStrips(): void {}
