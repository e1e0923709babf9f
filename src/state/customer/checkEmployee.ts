import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, readPart, type Reply } from '@/framework/requests/Reply';

import { askOncePerCustomer } from '../session/askOncePerCustomer';
import { isSaid } from '../session/normalizeUser';
import { signedInUser } from '../session/signedInUser';
import { employeeDocument } from './employeeDocument';

interface Answer {
  code?: number;
  result?: { empleado?: boolean; codigo_empleado?: string }[];
}

const askForEmployee = askOncePerCustomer(
  (_document, input: ReturnType<typeof employeeDocument>, hooks: CompiledHooks) =>
    askHookInTime<Answer>(hooks, 'useGetNorvantaEmployee', { input }),
  { minutes: 10 },
);

/** Finds out whether the customer works for the chain, and marks who does. */
export async function checkEmployee(hooks: CompiledHooks): Promise<Reply<unknown>> {
  const customer = signedInUser() ?? {};
  const { document, isEmployee } = customer;
  if (!isSaid(document) || isEmployee) return answered(isEmployee);
  const reply = readPart(
    await askForEmployee(document, employeeDocument(customer), hooks),
    ({ code, result }) => (code === 200 ? result?.[0] : undefined),
  );
  if (reply.came !== 'answer') return reply;
  const { empleado, codigo_empleado } = reply.answer;
  const user = signedInUser();
  // Somebody else can have signed in meanwhile.
  if (user?.document === document && user.isEmployee !== empleado) {
    stateMachines.send('authentication', 'SET_USER_DATA', {
      user: { ...user, isEmployee: empleado, employeeCode: codigo_empleado },
    });
  }
  return reply;
}
