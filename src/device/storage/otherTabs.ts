/**
 * Calls back whenever another tab of the same browser has changed what plain storage holds under a key, with the text
 * that is there now. A phone's app has no other tabs.
 */
export function onChangeElsewhere(_key: string, _listener: (now: string | null) => void): void {}
