/** While developing, the machine that a phone loads the app's code from serves the store too. */
export function storeBeside(codeUrl: string | null | undefined): string {
  const [, developerMachine = 'localhost'] = /^https?:\/\/([^:/]+)/.exec(codeUrl ?? '') ?? [];
  return `http://${developerMachine}:4000`;
}
