import { master, postGraphql } from '@/framework/requests/postGraphql';
import { readAsWritten } from '@/framework/requests/readJson';

/** A request about the signed-in customer's addresses. A refusal comes as the platform wrote it. */
export async function askProfile<Data>(
  query: string,
  variables: object,
  signal?: AbortSignal,
): Promise<{ data?: Data | null; errors?: unknown }> {
  try {
    const answer = await postGraphql(query, variables, master, signal);
    return await readAsWritten(answer);
  } catch (errors) {
    console.error('Error en las direcciones del perfil:', errors);
    return { errors };
  }
}
