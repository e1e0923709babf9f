import type { NativeCode, SystemName } from '../system/types';
import { readPackages } from './readPackages';
import { readToolkit } from './readToolkit';

/** The native code that a build of the app for this system has, read from its sources. */
export async function readNativeCode(system: SystemName): Promise<NativeCode> {
  const [packages, toolkit] = await Promise.all([readPackages(system), readToolkit(system)]);
  return { ...packages, ...toolkit };
}
