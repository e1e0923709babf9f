const isSecret = (name: string) =>
  /password|^card|secret|token|otp|access_?key|(?<!postal|country|currency|bar)code/i.test(name);
const hidden = '…';

/** A copy of a request's variables, fit for a log that anybody may read. */
export const variablesToShow = (variables: unknown): unknown =>
  variables &&
  JSON.parse(
    JSON.stringify(variables, function (this: any, name, value) {
      // Profiles and documents write their fields as { key, value }.
      return isSecret(name) || (name === 'value' && isSecret(`${this.key}`)) ? hidden : value;
    }),
  );

/** Path and query of a request, fit for the same log. */
export function pathToShow(url: URL): string {
  const shown = new URL(url);
  for (const name of url.searchParams.keys()) {
    if (isSecret(name)) shown.searchParams.set(name, hidden);
  }
  return shown.pathname + shown.search;
}
