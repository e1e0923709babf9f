/** A part of an address as people read it. Old links carry some parts as they are, such as "50% menos". */
export function decodeText(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
