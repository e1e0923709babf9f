import type { AuthenticationUser } from '../machines/authentication/definition';
import { plainDocument } from './plainDocument';

/** The customer's document as the chain's services for employees want it: they tell two types apart. */
export const employeeDocument = ({ typeDocument, document }: AuthenticationUser) => ({
  tipoDocumento: /CC|C\.C/.test(typeDocument ?? '') ? 'CC' : 'CE',
  numeroDocumento: document && plainDocument(document),
});
