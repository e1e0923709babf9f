import { isAndroid, machine } from './machine';

/** What Node's script engine has and that of phones lacks. Compare the two again with each new React Native. */
const lacking: [holder: object, names: string[]][] = [
  [globalThis, ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly']],
  [Array.prototype, ['toSorted']],
  [ArrayBuffer.prototype, ['maxByteLength', 'resizable', 'resize']],
  [
    Intl,
    [
      'DisplayNames',
      'ListFormat',
      'Locale',
      'PluralRules',
      'RelativeTimeFormat',
      'Segmenter',
      'supportedValuesOf',
    ],
  ],
  [RegExp.prototype, ['compile', 'unicodeSets']],
];

const isoTime =
  /^([+-]\d{6}|\d{4})(-\d\d(-\d\d)?)?(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$/;

/** Leaves the app what a phone's script engine has, and has it tell the phone's time. */
export function limitEngine(): void {
  for (const [holder, names] of lacking) {
    for (const name of names) Reflect.deleteProperty(holder, name);
  }

  const { parse } = Date;
  const now = () => machine.startedAt + Math.floor(machine.now());
  const parseIso = (text: string) => (isoTime.test(text) ? parse(text) : NaN);
  const PhoneDate = new Proxy(Date, {
    construct: (Plain, [first = now(), ...more], target) =>
      Reflect.construct(
        Plain,
        [typeof first === 'string' ? parseIso(first) : first, ...more],
        target,
      ),
  });
  Object.assign(Date, { now, parse: parseIso });
  Object.assign(Date.prototype, { constructor: PhoneDate });
  globalThis.Date = PhoneDate;

  if (isAndroid) return;
  Intl.NumberFormat.prototype.formatToParts = () => {
    machine.fail('Intl.NumberFormat.formatToParts ends the app on iPhones');
    throw new Error('The app is gone');
  };
}
