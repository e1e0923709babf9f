import { TurboModuleRegistry, type TurboModule } from 'react-native';

import { storeBeside } from './storeBeside';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string | null };
}

export const localStoreUrl = storeBeside(
  TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL,
);
