import { createDocument, getAddress, getDocuments, updateDocument } from './customers';
import {
  getProductsByIdentifieID,
  getProductsByIdentifier,
  getProductsByIdentifierSC,
} from './products';
import { getAppSettings } from './settings';

/** The GraphQL documents of the chain's own; one takes the place of a default document of its name. */
const customQueries = {
  getAddress,
  getDocuments,
  getProductsByIdentifier,
  getProductsByIdentifieID,
  createDocument,
  updateDocument,
  getAppSettings,
  getProductsByIdentifierSC,
} satisfies Record<string, string>;

export default customQueries;
