/**
 * Whether the platform hides what a text says, as in "H*****" or "C**** 1* # 4****": it does so with a customer's data
 * where they aren't signed in. Such a text is unknown, which isn't the same as missing.
 */
export const isMasked = (text: unknown): boolean => /[\dA-Za-zÀ-ÿ]\*/.test(String(text));
