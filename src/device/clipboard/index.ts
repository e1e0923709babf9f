import { setStringAsync } from 'expo-clipboard';

/** Puts a text where the customer can paste it from. Rejects when the system doesn't take it. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The clipboard took no text');
}
