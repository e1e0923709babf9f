/**
 * "3001112233" for "+57 (300) 111-2233". What can't stand in a number stays, such as the slash between two of them: the
 * customer is to see it.
 */
export const plainPhone = (written = ''): string =>
  written
    .replace(/[^a-z\d/+]/gi, '')
    .replace(/^\+57|^57(?=\d{10}$)/, '')
    .replaceAll('+', '');
