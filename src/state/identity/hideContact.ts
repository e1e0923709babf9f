/**
 * Whoever types a document needn't be its owner: enough of a phone number or an e-mail address for the owner to know
 * it, and no more.
 */
export const hidePhone = (phone: string): string => phone.replace(/\d(?=(\D*\d){4})/g, '•');
export const hideEmail = (email: string): string => email.replace(/^(.)[^@]*/, '$1•••');
