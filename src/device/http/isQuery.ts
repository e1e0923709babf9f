/** Whether a GraphQL document only asks. One that may change something doesn't count. */
export const isQuery = (document: string): boolean => !/\bmutation\b/.test(document);
