import type { CompiledHooks } from '@/framework/documents';
import { isSaid } from '@/framework/hooks/steps/normalizeUser';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHook } from '@/framework/requests/askHook';
import { askOnce } from '@/framework/requests/askOnce';

import { signedInUser } from '../session/signedInUser';

interface Answer {
  code?: number;
  result?: { empleado?: boolean; codigo_empleado?: string }[];
}

const askForEmployee = askOnce(
  (numeroDocumento, tipoDocumento: string, hooks: CompiledHooks) =>
    askHook<Answer>(hooks, 'useGetNorvantaEmployee', { input: { tipoDocumento, numeroDocumento } }),
  { minutes: 10 },
);

/** Marks a customer who works for the chain. */
export async function checkEmployee(hooks: CompiledHooks): Promise<void> {
  const { document, typeDocument, isEmployee } = signedInUser() ?? {};
  if (!isSaid(document) || isEmployee) return;
  const reply = await askForEmployee(document, typeDocument?.includes('CC') ? 'CC' : 'CE', hooks);
  const [employee] =
    (reply.came === 'answer' && reply.answer.code === 200 && reply.answer.result) || [];
  const user = signedInUser();
  // Somebody else can have signed in meanwhile.
  if (!employee || user?.document !== document || user.isEmployee === employee.empleado) return;
  stateMachines.send('authentication', 'SET_USER_DATA', {
    user: { ...user, isEmployee: employee.empleado, employeeCode: employee.codigo_empleado },
  });
}
