/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is missing. */
type Service = 'getCanonicalLocales' | 'Locale' | 'PluralRules' | 'NumberFormat' | 'DateTimeFormat';

/** What brings each service. Each builds on those before it. */
const substitutes: [Service, load: () => void][] = [
  ['getCanonicalLocales', () => require('@formatjs/intl-getcanonicallocales/polyfill-force.js')],
  ['Locale', () => require('@formatjs/intl-locale/polyfill-force.js')],
  [
    'PluralRules',
    () => {
      require('@formatjs/intl-pluralrules/polyfill-force.js');
      require('@formatjs/intl-pluralrules/locale-data/en.js');
      require('@formatjs/intl-pluralrules/locale-data/es.js');
    },
  ],
  [
    'NumberFormat',
    () => {
      require('@formatjs/intl-numberformat/polyfill-force.js');
      require('@formatjs/intl-numberformat/locale-data/en.js');
      require('@formatjs/intl-numberformat/locale-data/es-CO.js');
    },
  ],
  [
    'DateTimeFormat',
    () => {
      require('@formatjs/intl-datetimeformat/polyfill-force.js');
      require('@formatjs/intl-datetimeformat/locale-data/en.js');
      require('@formatjs/intl-datetimeformat/locale-data/es-CO.js');
      require('@formatjs/intl-datetimeformat/add-golden-tz.js');
    },
  ],
];

/**
 * Brings number, date, plural and locale-name formatting for Spanish where the system lacks them. Most
 * phones lack some of the services; each is loaded when somebody first asks for it, not at the start.
 */
export function installLocaleServices(): void {
  substitutes.forEach(([service, load], index) => {
    if (service in Intl) return;
    Object.defineProperty(Intl, service, {
      configurable: true,
      get() {
        for (const [earlier] of substitutes.slice(0, index)) void Intl[earlier];
        // While it loads, the substitute looks for the system's own.
        delete Intl[service];
        load();
        return Intl[service];
      },
    });
  });
}
