import { MarketingCloudService } from '@/framework/push/MarketingCloudService';
import { makeid } from '@/framework/utilities/makeid';

import { isSaid } from '../session/normalizeUser';
import { signedInUser } from '../session/signedInUser';

/** Tells the marketing cloud whose phone this is. Contacts go by the customers' identity documents. */
export function registerContact(): void {
  const user = signedInUser();
  if (!user) return;
  const { id, document, firstName, lastName, email, homePhone } = user;
  const attributes = { FirstName: firstName, LastName: lastName, Email: email, homePhone };
  const said = Object.entries(attributes).flatMap(([name, value]) =>
    isSaid(value) ? [[name, value]] : [],
  );
  MarketingCloudService.registerContact(
    isSaid(document) ? document : '',
    Object.fromEntries(said),
    id ? ['id', id] : ['id'],
  );
}

/** Messages for a customer who signs out mustn't reach the next one, who may never tell a document. */
export function forgetContact(): void {
  const { id } = signedInUser() ?? {};
  if (id) MarketingCloudService.removeTag(id);
  for (const name of ['FirstName', 'LastName', 'Email', 'homePhone']) {
    MarketingCloudService.clearProfileAttribute(name);
  }
  MarketingCloudService.setContactKey(`guest-${makeid(24)}`);
}
