import { settings } from '@/device/settings';
import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHook } from '@/framework/requests/askHook';
import { answered, readPart } from '@/framework/requests/Reply';

import { askOncePerCustomer } from '../session/askOncePerCustomer';
import { isSaid } from '../session/normalizeUser';
import { signedInUser } from '../session/signedInUser';
import { plainDocument } from './plainDocument';

/** Whether that document's owner holds the loyalty card, and is the customer who has signed in. */
const askForCard = askOncePerCustomer(
  async (documentNumber, documentType: string | undefined, hooks: CompiledHooks) => {
    const secret = settings.NORVANTA_LOYALTY_SECRET;
    const input = { documentType, documentNumber: plainDocument(documentNumber), secret };
    const known = await askHook<{ status?: string }>(hooks, 'useIsPuntosCirel', { input });
    if (known.came !== 'answer') return known;
    if (known.answer.status !== 'success') return answered(false);
    const own = await askHook<{ isQPToken?: boolean }>(hooks, 'useCheckUserQP');
    return readPart(own, ({ isQPToken }) => isQPToken === true);
  },
  { minutes: 10 },
);

/** Notes whether the customer is a member of the loyalty programme. Without an answer that stays unknown. */
export async function getAmbrelClient(hooks: CompiledHooks): Promise<void> {
  const { document, typeDocument, isAmbrel, onLoaderData } = signedInUser() ?? {};
  // The card is looked up by the customer's document.
  const hasNone = !isSaid(document);
  if (isAmbrel || (hasNone && !onLoaderData)) return;
  const card = hasNone ? answered(false) : await askForCard(document, typeDocument, hooks);
  const user = signedInUser();
  // Somebody else can have signed in meanwhile, or the same customer have joined.
  if (card.came !== 'answer' || user?.document !== document || user?.isAmbrel) return;
  if (user?.isAmbrel === card.answer) return;
  stateMachines.send('authentication', 'SET_USER_AMBREL_CLIENT', { isAmbrelCirel: card.answer });
}
