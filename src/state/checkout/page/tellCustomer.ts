import { storage } from '@/device/storage';
import type { CompiledHooks } from '@/framework/documents';
import { ask, askUpTo } from '@/framework/requests/ask';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, nothing, readPart, type Reply } from '@/framework/requests/Reply';
import { shareRun } from '@/framework/requests/shareRun';
import type { ProfileAddress } from '@/state/address/types';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import type { OrderForm } from '@/state/cart/types';
import { documentNames } from '@/state/customer/documentNames';
import { saidOnly } from '@/state/session/normalizeUser';
import { customerRecord } from '@/state/session/signedInUser';

/** A cart's answer to who buys it. */
export interface ToldCart {
  updateOrderFormProfile?: {
    shipping?: { selectedAddress?: ProfileAddress | null } | null;
    clientProfileData?: Known;
  };
}

/** Where a cart goes, as far as it has said that. */
interface Destination {
  address?: ProfileAddress | null;
}

export const destinationIn = ({ updateOrderFormProfile: cart }: ToldCart): Destination => ({
  address: cart?.shipping?.selectedAddress,
});

/**
 * Tells a cart which customer buys it, and gives where it goes. The platform can forget all but the e-mail address of a
 * customer when it hears the same of them twice, so a cart that may know them is read instead, and who comes back before
 * the answer gets that one. A cart that has forgotten them all the same is told once more.
 */
export const tellCustomer = shareRun(
  (hooks: CompiledHooks, orderFormId: string) => askUpTo(2, () => tellOnce(hooks, orderFormId)),
  (_, orderFormId) => orderFormId,
);

async function tellOnce(hooks: CompiledHooks, orderFormId: string): Promise<Reply<Destination>> {
  const user = customerRecord();
  const customer = {
    firstName: saidOnly(user?.firstName),
    lastName: saidOnly(user?.lastName),
    document: saidOnly(user?.document),
    documentType: typeDocument(user?.typeDocument),
    phone: saidOnly(user?.homePhone),
  };
  const mark = markOf(JSON.stringify([user?.email, customer]));
  const [toldCart, heard] = await readNote();
  const cartMark = markOf(orderFormId);
  if (toldCart === cartMark) {
    const cart = await ask((signal) => getOrderFormDataFetch(orderFormId, signal));
    if (cart.came !== 'answer') return cart;
    const { clientProfileData: known, shippingData } = cart.answer;
    // What the cart has heard already may have been corrected on its page since.
    const isKnown = heard === mark ? hasNames(customer, known) : isSameCustomer(customer, known);
    if (isKnown) {
      await note(cartMark, mark);
      return answered({ address: shippingData?.address });
    }
  }
  // Noted before the request: the cart can hear it though its answer gets lost.
  await note(cartMark);
  const { documentType } = customer;
  const told = await askHookInTime<ToldCart>(hooks, 'useUpdateProfileCheckout', {
    orderFormId,
    documentType,
  });
  // A cart that is read before the platform has taken that down would be told the same twice.
  if (told.came === 'nothing') await new Promise((resolve) => setTimeout(resolve, aftermath));
  if (told.came !== 'answer') return told;
  const kept = told.answer.updateOrderFormProfile?.clientProfileData;
  if (kept && !hasNames(customer, kept)) return nothing;
  await note(cartMark, mark);
  return readPart(told, destinationIn);
}

/** For so long the platform may go on with a request whose connection has broken. */
const aftermath = 2000;

type Known = OrderForm['clientProfileData'];

type Customer = Record<'firstName' | 'lastName', string | undefined>;

/** Whether a cart knows the customer by the names that they have given. */
const hasNames = (customer: Customer, known: Known): boolean =>
  (['firstName', 'lastName'] as const).every((name) => !customer[name] || known?.[name]);

/** Whether a cart knows all that the customer has said of themselves. */
const isSameCustomer = (customer: Customer, known: Known): boolean =>
  Object.entries(customer).every(
    ([field, said]) => !said || String(known?.[field]).replace(/^\+57/, '') === said,
  );

export const typeDocument = (code?: string): string | undefined =>
  code && (documentNames[code] ?? code);

/**
 * Holds the marks of the cart that was told its customer last, and of what it has heard. They outlive a sign-out: whose
 * sign-in has run out gets the same cart back.
 */
const key = 'told-customer';

const readNote = async (): Promise<string[]> =>
  (await storage.getItem(key).catch(() => null))?.split(' ') ?? [];

const note = (...told: string[]) =>
  storage.setItem(key, told.join(' ')).catch((error) => console.warn('No room for a note', error));

/** Tells one text from another, but nothing of what it says. */
const markOf = (text: string): string =>
  String([...text].reduce((mark, letter) => (31 * mark + letter.codePointAt(0)!) | 0, 0));
