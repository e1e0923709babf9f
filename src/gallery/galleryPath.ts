/** Where a browser finds the gallery. */
export const galleryPath = '/galeria';
