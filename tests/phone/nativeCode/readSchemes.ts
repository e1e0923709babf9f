import { configure } from '../configure';
import type { NativeCode, SystemName } from '../system/types';

/** What an iPhone tells every app of. */
const known = ['http', 'https', 'tel', 'mailto', 'sms'];

/** The kinds of links that the native projects name, in order to ask whether the phone has an app for one. */
export async function readSchemes(system: SystemName): Promise<Pick<NativeCode, 'schemes'>> {
  const { android, ios } = (await configure())._internal.modResults;
  if (system === 'ios') {
    return { schemes: [...known, ...(ios.infoPlist.LSApplicationQueriesSchemes ?? [])] };
  }
  const intents: any[] = android.manifest.manifest.queries.flatMap(({ intent = [] }) => intent);
  const data = intents.flatMap((intent) => intent.data ?? []);
  return { schemes: data.map(({ $ }) => $['android:scheme']) };
}
