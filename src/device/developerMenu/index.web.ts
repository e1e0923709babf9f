/** A browser has no such menu: the page's address asks instead. */
export function onDeveloperRequest(_title: string, path: string, open: () => void): void {
  if (location.pathname.startsWith(path)) open();
}
