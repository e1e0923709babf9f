/** A browser takes texts from pages that came by a safe connection alone. */
export const copyText = (text: string): Promise<void> => navigator.clipboard.writeText(text);
