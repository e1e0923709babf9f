import { TurboModuleRegistry, type TurboModule } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL: string | null };
}

/** While developing, the machine that the phone loads the app's code from serves the store too. */
const codeUrl = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
const [, developerMachine = 'localhost'] = /^https?:\/\/([^:/]+)/.exec(codeUrl) ?? [];

export const localStoreUrl = `http://${developerMachine}:4000`;
