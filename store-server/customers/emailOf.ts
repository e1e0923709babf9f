/** An e-mail address as the store keeps it, so that each customer has one. */
export const emailOf = (text: unknown): string => String(text).trim().toLowerCase();

export const isEmail = (text: string): boolean => /^\S+@\S+$/.test(text);
