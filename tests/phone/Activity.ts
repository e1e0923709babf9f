import { readFileSync } from 'node:fs';

const code = readFileSync('src/device/nativeProjects/withAndroidCode.ts', 'utf8');
const keepsNewLinks = code.includes('setIntent(intent)');
const forgetsFirstLink = code.includes('if (savedInstanceState != null');

/** What Android keeps of an app that it has ended. The app can ask it for the link that has opened it. */
export class Activity {
  link?: string;

  constructor(private readonly firstLink?: string) {
    this.link = firstLink;
  }

  /** Another link comes. Android doesn't keep it by itself, and the app only hears of it once it listens. */
  take(link: string): void {
    if (keepsNewLinks) this.link = link;
  }

  /** Android starts the app again, as if by the link that opened it at first. */
  makeAnew(): Activity {
    const next = new Activity(this.firstLink);
    if (forgetsFirstLink) next.link = undefined;
    return next;
  }
}
