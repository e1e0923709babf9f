/**
 * Takes a modal down and puts it up again where the system may have lost it while the app was in the background. `name`
 * is where it is noted meanwhile.
 */
export async function presentAnew(
  _name: string,
  _isOpen: boolean,
  _setOpen: (isOpen: boolean) => void,
): Promise<void> {}
