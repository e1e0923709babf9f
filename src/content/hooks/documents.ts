import { graphql } from './requests';
import { template } from './template';

/** Reads what the platform keeps for the customer, such as their lists of favourites. `documents` says which. */
export const useGetDocuments = template({
  name: 'useGetDocuments',
  ...graphql('getDocuments'),
  requires: ['documents'],
  exec: [{ name: 'useGetDocuments', params: ['{documents}'] }],
});

export const useCreateDocument = template({
  name: 'useCreateDocument',
  ...graphql('createDocument'),
  requires: ['createDocument.documentId'],
  exec: [{ name: 'useCreateDocument', params: ['{input}'] }],
});

/** Changes what the platform keeps for the customer: the document whose `id` is the first of its fields. */
export const useUpdateDocument = template({
  name: 'useUpdateDocument',
  ...graphql('updateDocument'),
  requires: ['updateDocument'],
  exec: [{ name: 'useUpdateDocument', params: ['{input}'] }],
});
