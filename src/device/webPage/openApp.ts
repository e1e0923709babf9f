import { currentAppState } from '../appState';
import { openUrl } from '../links';

/** What an `intent:` link says, as pages write them for Android: which app it is for, and what to show without it. */
function readIntent(url: string) {
  const [, place, parts] = /^intent:([^]*?)#Intent;([^]*)$/i.exec(url) ?? [];
  if (place === undefined || parts === undefined) return undefined;
  const part = (name: string) => parts.split(';').find((text) => text.startsWith(`${name}=`));
  const valueOf = (name: string) => part(name)?.slice(name.length + 1);
  const page = decode(valueOf('S.browser_fallback_url'));
  return {
    link: `${valueOf('scheme')}:${place}`,
    page: /^https?:\/\/\S+$/i.test(page) ? page : undefined,
  };
}

function decode(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/** Hands a page's link to the app that it is for. Gives the page to show in its place, if the phone lacks the app. */
export async function openApp(url: string): Promise<string | undefined> {
  // Who has gone to their bank's app stays there, whatever the page behind it asks for.
  if (currentAppState() === 'background') return undefined;
  const intent = readIntent(url);
  try {
    await openUrl(intent?.link ?? url);
  } catch {
    // The link may hold a secret of the payment's.
    console.warn(`No app opens ${url.split(':')[0]}:`);
    return intent?.page;
  }
  return undefined;
}
