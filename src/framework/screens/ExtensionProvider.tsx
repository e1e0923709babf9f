import { createContext, type ReactNode, use } from 'react';

import type { CompiledHooks } from '../documents';

const ExtensionContext = createContext({} as { hooks: CompiledHooks });

export function ExtensionProvider(props: { data: { hooks: CompiledHooks }; children?: ReactNode }) {
  return <ExtensionContext value={props.data}>{props.children}</ExtensionContext>;
}

/** The screen's hooks by name, under `hooks`; outside a screen an empty record. */
export function useExtension() {
  return use(ExtensionContext);
}
