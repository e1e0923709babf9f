import { httpRequest } from '@/device/http';
import { settings } from '@/device/settings';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { ask } from '@/framework/requests/ask';
import { readJson } from '@/framework/requests/readJson';

/** The chain's services that ask for no cookies. Gives the answer unread. */
export const basicFetchService = (
  path: string,
  method: string,
  body?: object,
  signal?: AbortSignal,
  reads?: boolean,
) =>
  httpRequest(`${settings.NORVANTA_WEB_STORE}/v1/api/${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: body && JSON.stringify(body),
    cookies: 'omit',
    signal,
    reads,
  });

const request = (path: string, method: string, body: object, reads?: boolean) =>
  ask((signal) => basicFetchService(path, method, body, signal, reads).then(readJson));

/** What a service answers. An empty list stands for a failure. */
async function read(path: string, method: string, body: object): Promise<any> {
  const reply = await request(path, method, body);
  return reply.came === 'answer' ? reply.answer : [];
}

const nothingKept = { history: [] };

/** The conversation that the service has kept. An empty list stands for a failure. */
export async function recordHistory(userId: string): Promise<any> {
  const reply = await request('personalshopper/record', 'POST', { userId }, true);
  if (reply.came === 'refusal' && reply.status === 404) return nothingKept;
  if (reply.came !== 'answer') return [];
  return Array.isArray(reply.answer) ? nothingKept : reply.answer;
}

export type ChatEvent = 'rating' | 'rating_comment' | 'notification';

export const postCalificationPersonalShopper = (
  userId: string,
  isLoggedIn: boolean,
  eventType: ChatEvent,
  eventValue: string,
) => read('personalshopper/calification', 'POST', { userId, isLoggedIn, eventType, eventValue });

export const getDireccion = (orderFormId: string) =>
  read('personalshopper/getDireccion', 'POST', { orderFormId });

export const getCodeIsEmployeeService = (tipoDocumento: string, numeroDocumento: string) =>
  read('promotions/promotions-employee/code', 'POST', { tipoDocumento, numeroDocumento });

export const validateAgeService = (body: object) =>
  read('userservice/put-validateAge', 'POST', body);

export const validateAgeCustomDataService = (id: string, body: object) =>
  read(`userservice/custom-data/${encodeURIComponent(id)}`, 'PUT', body);

export const resolveTokenService = () => basicFetchService('userservice/resolve-token', 'GET');

export const getUser = () => basicFetchService('userservice/get-user', 'GET');

export const getAddressService = (documentType: string, documentNumber: string) =>
  basicFetchService('userservice/get-address', 'POST', { documentType, documentNumber });

export const serviceTest = () =>
  httpRequest(`${commerceConfig.variables.domain}/api/oms/pvt/orders`, {
    method: 'GET',
    cookies: 'omit',
  });
