/*
 * Reads the promotions of an employee, the banner above them, the employee's code and the products
 * of a promotion, each handed back as a `Reply`. Some requests go to the chain's service through
 * `askService`, the others to a compiled hook through `askByHook`. Both run inside
 * `askAsCustomer`, and `readPart` then takes the wanted part out of the reply.
 */
import { commerceConfig } from '@/framework/config/commerceConfig';
import type { CompiledHooks, HookInput } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { readPart, reasonIn, refusal, type Reply } from '@/framework/requests/Reply';

import { employeeDocument } from '../customer/employeeDocument';
import type { AuthenticationUser } from '../machines/authentication/definition';
import { askChain, type ChainRequest } from '../session/askChain';
import { readResult } from '../session/readResult';
import { allCookies } from '../session/shopperCookies';
import { askAsCustomer } from '../token/askAsCustomer';
import { normalizePromotions, type RawPromotion } from './normalizePromotions';
import type { Promotion, PromotionProduct } from './Promotion';

/** What the chain offers to its employees. */

const service = '/v1/api/promotions/promotions-employee';

/** This service refuses with the status of a success: `isAnswer` tells whether it has answered. */
const askService = (
  hooks: CompiledHooks,
  path: string,
  isAnswer: (answer: any) => boolean,
  request?: ChainRequest,
): Promise<Reply<any>> =>
  askAsCustomer(hooks, async () => {
    // The check happens inside the callback, so that `askAsCustomer` already gets a refusal and
    // not a seeming success. A reply that is no answer passes through unchanged.
    const reply = await askChain(path, request);
    return reply.came === 'answer' && !isAnswer(reply.answer)
      ? refusal(reasonIn(reply.answer))
      : reply;
  });

/**
 * An answer without a `status` counts as a refusal too.
 */
const isSuccess = ({ status }: { status?: string }) => status === 'success';

export const readEmployeePromotions = async (hooks: CompiledHooks): Promise<Reply<Promotion[]>> =>
  readPart(await askService(hooks, service, isSuccess), ({ result }: { result?: RawPromotion[] }) =>
    normalizePromotions(result),
  );

/** The address of the picture above the promotions. */
export const readEmployeeBanner = async (hooks: CompiledHooks): Promise<Reply<string>> =>
  readPart(
    await askService(hooks, `${service}/images`, isSuccess),
    ({ result }: { result?: { imagen_app2?: string }[] }) => result?.[0]?.imagen_app2,
  );

/** The code that an employee shows in shops; an empty text for one without a code. */
export async function readEmployeeCode(
  hooks: CompiledHooks,
  user: AuthenticationUser,
): Promise<Reply<string>> {
  const owner = employeeDocument(user);
  // An empty list passes as an answer. That is how an employee without a code gets an empty text
  // and not a refusal.
  const hasCode = ({ result }: { result?: unknown }) => !!result;
  // The document is sent twice, whole under `input` and with its fields beside it. `domain` has to
  // be a full address with its scheme, as `new URL` throws on anything else and the promise would
  // then reject instead of giving a `Reply`.
  const reply = await askService(hooks, `${service}/code`, hasCode, {
    body: { input: owner, ...owner },
    cookies: allCookies,
    origin: new URL(commerceConfig.variables.domain).origin,
  });
  // A code can come as a number, and 0 would stay "0", since `??` replaces only null and
  // undefined.
  return readPart(reply, ({ result }: { result: { codigo_empleado?: string | number }[] }) =>
    String(result[0]?.codigo_empleado ?? ''),
  );
}

/**
 * `Found` is the type of one entry: the reply holds a list even where a single thing is asked for.
 */
const askByHook = <Found>(hooks: CompiledHooks, name: string, input?: HookInput) =>
  askAsCustomer(hooks, async () =>
    readResult<Found[]>(await askHookInTime(hooks, name, input), []),
  );

/** What the code itself is good for: one promotion, or none. */
export const readCodePromotion = async (hooks: CompiledHooks): Promise<Reply<Promotion[]>> =>
  readPart(
    await askByHook<RawPromotion>(hooks, 'useGetPromotionsEmployeeInfo'),
    normalizePromotions,
  );

type RawProduct = Omit<PromotionProduct, 'copy'> & { copy_adicional: string };

/**
 * Only the first entry of the list is read. Without one, or without its `data`, the result is an
 * empty list and no failure. Each product keeps its fields, except that `copy_adicional` becomes
 * `copy`.
 */
export const readPromotionProducts = async (
  hooks: CompiledHooks,
  promotionId: Promotion['id'],
): Promise<Reply<PromotionProduct[]>> =>
  readPart(
    await askByHook<{ data?: RawProduct[] }>(hooks, 'useGetDetailPromotionsEmployee', {
      env: { promotionId },
    }),
    ([found]) =>
      (found?.data ?? []).map(({ copy_adicional, ...product }) => ({
        ...product,
        copy: copy_adicional,
      })),
  );
