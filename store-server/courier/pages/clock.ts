const shown = (format: Intl.DateTimeFormatOptions) => {
  const { format: write } = new Intl.DateTimeFormat('es-CO', {
    timeZone: 'America/Bogota',
    ...format,
  });
  return write;
};
const hour = shown({ hour: 'numeric', minute: '2-digit' });
const day = shown({ day: 'numeric', month: 'short' });

/** An hour of Colombia's, with its day when that isn't today. */
export const tellTime = (moment: Date, now: Date): string =>
  day(moment) === day(now) ? hour(moment) : `${day(moment)}, ${hour(moment)}`;
