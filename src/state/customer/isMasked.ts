/**
 * Whether the platform hides what a text says, as in "C**** 1* # 4****", "Rua *** *****nte" or "******000": it does so
 * with a customer's data where they aren't signed in, or their sign-in has run out. Such a text is unknown, which isn't
 * the same as missing. A single star between two characters is the customer's own, as in "Calle 45*12-30".
 */
export const isMasked = (text: unknown): boolean =>
  /[\dA-Za-zÀ-ÿ]/.test(String(text)) && /\*\*|[\dA-Za-zÀ-ÿ]\*(?![\dA-Za-zÀ-ÿ])/.test(String(text));
