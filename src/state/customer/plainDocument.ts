/** "1020456789" for "1.020.456.789", as the chain's services know a document. Some profiles have it as it is printed. */
export const plainDocument = (written = ''): string => written.replace(/[.,\s]/g, '');
