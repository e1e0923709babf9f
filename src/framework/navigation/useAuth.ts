import { useGlobalState } from '../machines/useGlobalState';

/** Whether the machine is in that state now. */
export function useAuth({ machineName, pointer }: { machineName: string; pointer: string }) {
  return useGlobalState()[machineName]!.actor[0].value === pointer;
}
