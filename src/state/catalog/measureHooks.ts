import type { CompiledHooks, HookResult } from '@/framework/documents';
import { traceApiCall } from '@/framework/telemetry/traceApiCall';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';

/** Milliseconds after which a call counts as slow. */
const slow = 4000;

/** The screen's hooks, of which some are measured under the names of services. One that gets no answer is reported. */
export function measureHooks(
  hooks: CompiledHooks,
  services: Partial<Record<string, string>>,
  component: string,
  user?: AuthenticationUser | null,
): CompiledHooks {
  const measured = Object.entries(services).flatMap(([name, service]) => {
    const hook = name in hooks && hooks[name];
    if (!hook || !service) return [];
    const call: typeof hook = async (input) => {
      let results: HookResult | null = null;
      const ask = async () => {
        results = await hook(input);
        if (!results?.[name]) throw new Error('No answer');
      };
      await traceApiCall(service, ask, slow, 'LOW', user?.email, user?.id, component).catch(
        () => {},
      );
      return results;
    };
    return [[name, call]];
  });
  // The others are looked up in the screen's own record, which tells when one is missing.
  return Object.assign(Object.create(hooks), Object.fromEntries(measured));
}
