import type { HookTemplate } from '@/framework/documents';

/** Makes a template whose name is known to the compiler, so that no screen imports a hook that doesn't exist. */
export const template = <const Name extends string>(
  template: HookTemplate & { name: Name },
): HookTemplate & { name: Name } => ({ componentType: 'omni-hook', ...template });
