import type { ReactNode } from 'react';

import type { CompiledHooks } from '../documents';

export declare function ExtensionProvider(props: {
  data: { hooks: CompiledHooks };
  children?: ReactNode;
}): ReactNode;
/** The screen's hooks by name, under `hooks`; outside a screen an empty record. */
export declare function useExtension(): { hooks: CompiledHooks };
