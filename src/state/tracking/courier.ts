import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, readPart, type Reply } from '@/framework/requests/Reply';

import { courierPage } from './courierPage';

/** A step of an order, as the courier tells it. */
export interface CourierStatus {
  /** "ALISTAMIENTO", "DESPACHO", "LLEGADA A PUNTO" or "ENTREGA". */
  name: string;
  /** Whether the step is done. Until then an order at "ENTREGA" is still on its way to the customer. */
  checked: boolean;
  /** "--/--/-- - --:--:--" for what hasn't happened yet, as with `end_date`. */
  start_date: string;
  end_date?: string;
  /** Never 0, and the same as long as the step doesn't change. */
  id: number | string;
}

export const isDelivered = ({ name, checked }: CourierStatus): boolean =>
  name === 'ENTREGA' && checked === true;

/**
 * The step that an order is at. For a cancelled order the courier refuses to answer. Some of its answers have the names in
 * small letters.
 */
export async function readStatus(
  hooks: CompiledHooks,
  orderId: string,
): Promise<Reply<CourierStatus>> {
  const reply = await askHookInTime<CourierStatus>(
    hooks,
    // Screens have one of these two hooks, and developers are told of one that is read and missing.
    'useCurrentOrderStatus' in hooks ? 'useCurrentOrderStatus' : 'getCurrentOrderStatus',
    { env: { orderId } },
  );
  return readPart(reply, (status) => ({ ...status, name: status.name.toUpperCase() }));
}

/** All steps of an order, the first one first. */
export const readSteps = (hooks: CompiledHooks, orderId: string): Promise<Reply<CourierStatus[]>> =>
  askHookInTime(hooks, 'useOrderStatuses', { env: { orderId } });

/** The delivery step of an order of the main store; none when the courier doesn't know the order. */
export async function readDelivery(
  hooks: CompiledHooks,
  orderId: string,
): Promise<Reply<Partial<CourierStatus> | undefined>> {
  const reply = await askHookInTime<{
    /** 400 when the courier refuses; then `message` says why. */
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

/** The name of who picks an order, or of who delivers it; nothing until somebody is assigned. */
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

/** The address of the courier's page with an order's map, steps or chat; none if it isn't on the courier's own site. */
export const readPage = async (
  hooks: CompiledHooks,
  name: PageHook,
  orderId: string,
): Promise<Reply<string>> =>
  readPart(await askHookInTime<{ url: string }>(hooks, name, { env: { orderId } }), ({ url }) =>
    courierPage(url),
  );
