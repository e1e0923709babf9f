/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is missing. */

/** The phones' script engine formats numbers and dates in every time zone. These services it lacks. */
const substitutes = {
  Locale() {
    require('@formatjs/intl-locale/polyfill-force.js');
  },
  PluralRules() {
    // The substitutes need `Intl.Locale`, and don't find it unless it has loaded already.
    void Intl.Locale;
    require('@formatjs/intl-pluralrules/polyfill-force.js');
    require('@formatjs/intl-pluralrules/locale-data/en.js');
    require('@formatjs/intl-pluralrules/locale-data/es.js');
  },
};

/**
 * Adds the services that the phones' script engine lacks. Each is loaded when somebody first asks for it, not at the
 * start.
 */
export function installLocaleServices(): void {
  for (const service of ['Locale', 'PluralRules'] as const) {
    if (service in Intl) continue;
    Object.defineProperty(Intl, service, {
      configurable: true,
      get() {
        // While it loads, the substitute looks for the system's own.
        Reflect.deleteProperty(Intl, service);
        substitutes[service]();
        return Intl[service];
      },
    });
  }
}
