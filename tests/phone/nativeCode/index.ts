import type { NativeCode, SystemName } from '../system/types';
import { readPackages } from './readPackages';
import { readSchemes } from './readSchemes';
import { readToolkit } from './readToolkit';

/** The native code that a build of the app for this system has, read from its sources. */
export async function readNativeCode(system: SystemName): Promise<NativeCode> {
  const parts = [readPackages(system), readToolkit(system), readSchemes(system)] as const;
  const [packages, toolkit, schemes] = await Promise.all(parts);
  return { ...packages, ...toolkit, ...schemes };
}
