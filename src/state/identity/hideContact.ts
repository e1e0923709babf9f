/**
 * A phone number of which only the last four digits can be read. The owner of a document recognises it by them, and
 * somebody else who types the document's number learns no more. `hideEmail` leaves the first letter.
 */
export const hidePhone = (phone: string): string => phone.replace(/\d(?=(\D*\d){4})/g, '•');
export const hideEmail = (email: string): string => email.replace(/^(.)[^@]*/, '$1•••');
