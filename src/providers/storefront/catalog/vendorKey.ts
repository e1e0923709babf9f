/** A vendor's name as searches and addresses write it. */
export const vendorKey = (name: string) => name.replace(/\s+/g, '-').toLowerCase();
