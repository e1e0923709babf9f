import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, readPart, type Reply } from '@/framework/requests/Reply';

import { courierPage } from './courierPage';

/** A step of an order, as the courier tells it. */
export interface CourierStatus {
  /** "ALISTAMIENTO", "DESPACHO", "LLEGADA A PUNTO" or "ENTREGA". */
  name: string;
  /** Whether it is done: "ENTREGA" is on its way to the customer until then. */
  checked: boolean;
  /** "--/--/-- - --:--:--" for what hasn't happened yet, as with `end_date`. */
  start_date: string;
  end_date: string;
  /** Never 0, and the same for as long as the step stands so. */
  id: number | string;
}

export const isDelivered = ({ name, checked }: CourierStatus): boolean =>
  name === 'ENTREGA' && checked === true;

/** The step that an order is at. The courier refuses to tell of one that was cancelled. */
export const readStatus = (hooks: CompiledHooks, orderId: string): Promise<Reply<CourierStatus>> =>
  askHookInTime(
    hooks,
    // Each screen has one of them.
    hooks.useCurrentOrderStatus ? 'useCurrentOrderStatus' : 'getCurrentOrderStatus',
    { env: { orderId } },
  );

/** All steps of an order, the first one first. */
export const readSteps = (hooks: CompiledHooks, orderId: string): Promise<Reply<CourierStatus[]>> =>
  askHookInTime(hooks, 'useOrderStatuses', { env: { orderId } });

/** The step that ends an order of the main store; none where the courier doesn't know of one. */
export async function readDelivery(
  hooks: CompiledHooks,
  orderId: string,
): Promise<Reply<Partial<CourierStatus> | undefined>> {
  const reply = await askHookInTime<{
    /** 400 is a refusal, with its reason beside it. */
    code: number;
    message?: string;
    result?: Partial<CourierStatus>[];
  }>(hooks, 'useOrderStatusesNrv', { env: { orderId } });
  if (reply.came === 'nothing') return reply;
  if (reply.came === 'refusal') return answered(undefined);
  const { code, message, result } = reply.answer;
  if (code !== 400 && result) {
    return answered(result.find(({ name }) => name?.toLowerCase() === 'entrega'));
  }
  console.error(message);
  return answered(undefined);
}

/** Who picks an order, or who brings it; nobody as long as it is nobody's. */
export async function readPerson(
  hooks: CompiledHooks,
  name: 'useGetCurrentPicker' | 'useGetCurrentMotorized',
  orderId: string,
): Promise<Reply<string | undefined>> {
  const reply = await askHookInTime<{ first_name?: string; last_name?: string }>(hooks, name, {
    env: { orderId },
  });
  if (reply.came !== 'answer') return reply;
  const { first_name: first, last_name: last = '' } = reply.answer;
  return answered(first ? `${first} ${last}`.trim() : undefined);
}

type PageHook = 'useGetOrderMap' | 'useGetTimelineStatus' | 'useGetChatDelivery';

/** The address of a page on which the customer follows an order; none for a page of somebody else. */
export const readPage = async (
  hooks: CompiledHooks,
  name: PageHook,
  orderId: string,
): Promise<Reply<string>> =>
  readPart(await askHookInTime<{ url: string }>(hooks, name, { env: { orderId } }), ({ url }) =>
    courierPage(url),
  );
