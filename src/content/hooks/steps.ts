import type { CookieRecord } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';
import type { ExecStep, JsonRecord } from '@/framework/documents';

/** Calls a helper of the registry. */
export const call = (group: string, helper: string, ...params: unknown[]): ExecStep => ({
  name: group,
  function: helper,
  params,
});

export const send = (machine: string, event: string, ...payload: JsonRecord[]): ExecStep =>
  call('StateMachine', 'send', machine, event, ...payload);

/** Sends an event to the machine that holds the customer. */
export const tell = (event: string, ...payload: JsonRecord[]): ExecStep =>
  send('authentication', event, ...payload);

/** Reads the customer: later steps that use "StateMachine" find them under "context.user". */
export const readCustomer = call('StateMachine', 'getData', 'authentication');

export const open = (path: string): ExecStep => call('Navigation', 'linkTo', path);

export const setCookie = (cookie: CookieRecord): ExecStep =>
  call('CookieManager', 'setCookie', commerceConfig.variables.domain, cookie);

/** Lets steps find what an earlier one gave, beside what the caller passed. */
export const using = (earlier: string, ...steps: ExecStep[]): ExecStep[] =>
  steps.map((step) => ({ ...step, dependsOn: earlier }));

/** Stands in a record for the value at a path as it is, and for no field where there is none. */
export const given = (pathValue: string) => ({ pathValue });

/** A record of fields that keep their names, as far as there are values for them. */
export const fields = (...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, given(name)]));
