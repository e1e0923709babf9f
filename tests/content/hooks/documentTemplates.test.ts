/*
 * Describes the hooks that read, create and update documents as a table for testTemplates. All
 * three need a customer who is signed in, so each input does that first. Reading uses a customer
 * made for the purpose, whose lists are known exactly.
 */
import type { TestedApp } from './openApp';
import { ana, openShop } from './openShop';
import { graphql, someText, testTemplates } from './testTemplates';

const shop = openShop();
const leo = { email: 'leo@example.co', password: 'Lulo-44', lists: { Mercado: [] } };

const signIn = (app: TestedApp, { email, password }: typeof ana | typeof leo) =>
  app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });

const list = { acronym: 'WL', document: { fields: [{ key: 'name', value: 'Asado' }] } };

testTemplates(shop, {
  useGetDocuments: {
    async input(app) {
      // The account must exist before the sign-in, and its single list is the one expected in the
      // answer.
      await shop.control('POST', 'customers', leo);
      await signIn(app, leo);
      const where = `owner="${leo.email}" AND active=true`;
      return { documents: { acronym: 'WL', fields: ['name'], where } };
    },
    does: [[graphql, 'getDocuments', expect.objectContaining({ acronym: 'WL', fields: ['name'] })]],
    answers: { documents: [{ id: someText, fields: [{ key: 'name', value: 'Mercado' }] }] },
  },
  useCreateDocument: {
    async input(app) {
      await signIn(app, ana);
      return { input: list };
    },
    does: [[graphql, 'createDocument', expect.objectContaining(list)]],
    answers: { createDocument: { documentId: someText } },
  },
  useUpdateDocument: {
    async input(app) {
      await signIn(app, ana);
      const result = await app.run('useCreateDocument', { input: list });
      // The shop gives out the id on creation, so the update has to create a document first and
      // take the id from its result.
      const id = result?.useCreateDocument.createDocument.documentId;
      // The id travels as one of the fields, and active is the text "false", not a boolean.
      const fields = [
        { key: 'id', value: id },
        { key: 'active', value: 'false' },
      ];
      return { input: { acronym: 'WL', document: { fields } } };
    },
    does: [[graphql, 'updateDocument', expect.objectContaining({ acronym: 'WL' })]],
    answers: { updateDocument: { documentId: someText } },
  },
});
