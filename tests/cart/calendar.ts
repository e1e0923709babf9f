/** How many days later it is, for the app and the store alike. */
export const calendar = { daysAhead: 0 };

const Today = Date;
const now = () => Today.now() + calendar.daysAhead * 24 * 60 * 60_000;

globalThis.Date = class extends Today {
  static now = now;

  constructor(...parts: unknown[]) {
    super(...((parts.length > 0 ? parts : [now()]) as [number]));
  }
} as DateConstructor;
