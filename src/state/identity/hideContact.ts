/**
 * A phone number with its last digits alone, as the address has its first letter: the owner of a document knows them by
 * that, and somebody else who types it learns no more.
 */
export const hidePhone = (phone: string): string => phone.replace(/\d(?=(\D*\d){4})/g, '•');
export const hideEmail = (email: string): string => email.replace(/^(.)[^@]*/, '$1•••');
