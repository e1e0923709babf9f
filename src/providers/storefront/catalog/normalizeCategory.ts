export interface Collection {
  id: string;
  title: string;
  handle: string;
}

export const normalizeCategory = ({ id, title, handle }: Collection) => ({
  id,
  name: title,
  slug: handle,
  path: `/${handle}`,
});
