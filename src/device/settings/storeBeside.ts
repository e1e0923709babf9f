/** The address of the store on the machine that a phone loads the app's code from, while developing. */
export function storeBeside(codeUrl: string | null | undefined): string {
  const [, developerMachine = 'localhost'] = /^https?:\/\/([^:/]+)/.exec(codeUrl ?? '') ?? [];
  return `http://${developerMachine}:4000`;
}
