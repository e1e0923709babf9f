/** Whether other tabs of the same browser use the same storage. Never so on a phone. */
export const hasOtherTabs: boolean = false;

/** Calls back whenever another tab has changed what plain storage holds under a key, with the text that is there now. */
export function onChangeElsewhere(_key: string, _listener: (now: string | null) => void): void {}
