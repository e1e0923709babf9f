import { cookieJar } from '../cookies';
import { exchange, RedirectError } from './exchange';
import type { HttpRequest } from './types';

export type { HttpAnswer, HttpInit, HttpRequest } from './types';

/**
 * Phones wait for ever on a connection that has died silently, some of them even after an abort. A change ends after so
 * long, and so does an answer that has begun to come: nobody tells how much of it is there.
 */
const patience = 60_000;
/** A read ends after so much silence. */
const longestSilence = 20_000;
/** Before, it is sent once more: after twice the time that its service needed last, but no sooner and no later. */
const shortestWait = 4000;
const longestWait = 10_000;
/** A gateway says by these that the answer of the service behind it has got lost. */
const losses = [502, 503, 504];

/**
 * How long each service took for the latest thing that was read; for ever where a gateway had lost it twice. One that
 * is in trouble, or at the end of a thin line, mustn't be asked for everything twice.
 */
const latestTimes = new Map<string, number>();

export const httpRequest: HttpRequest = (url, { signal, reads, ...init } = {}) =>
  new Promise((resolve, reject) => {
    const isRead = reads ?? (init.method ?? 'GET') === 'GET';
    const [service = url] = url.split('?');
    const latestTime = latestTimes.get(service) ?? 0;
    const untilRepeat = Math.min(Math.max(shortestWait, 2 * latestTime), longestWait);
    const isForgotten = cookieJar.watchForRemoval();
    const underWay = new Set<AbortController>();
    let isRepeated = false;
    let timer: ReturnType<typeof setTimeout>;

    const wait = (ms: number, act: () => void) => {
      clearTimeout(timer);
      timer = setTimeout(act, ms);
    };
    const drop = (call: AbortController) => {
      underWay.delete(call);
      call.abort();
    };
    const end = () => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', giveUp);
      underWay.forEach(drop);
    };
    const giveUp = () => {
      end();
      reject(Object.assign(new Error('The request was given up'), { name: 'AbortError' }));
    };

    const send = () => {
      const call = new AbortController();
      const sentAt = Date.now();
      underWay.add(call);
      const hear = (status: number) => {
        if (losses.includes(status)) return;
        if (isRead) latestTimes.set(service, Date.now() - sentAt);
        // The first answer counts, and the line is free for it.
        underWay.forEach((other) => other !== call && drop(other));
        wait(patience, giveUp);
      };
      const settle = (isLost: boolean, tell: () => void) => {
        if (!underWay.delete(call) || (isLost && underWay.size > 0)) return;
        if (isLost && canRepeat() && latestTime < Infinity) return repeat();
        end();
        tell();
      };
      exchange(url, { ...init, signal: call.signal }, hear).then(
        (answer) => {
          const isLost = losses.includes(answer.status);
          if (isLost && isRepeated) latestTimes.set(service, Infinity);
          settle(isLost, () => resolve(answer));
        },
        (error) => settle(!(error instanceof RedirectError), () => reject(error)),
      );
    };
    // Nobody asks again for a customer who has signed out.
    const canRepeat = () => isRead && !isRepeated && !isForgotten();
    const repeat = () => {
      wait(longestSilence - untilRepeat, giveUp);
      if (!canRepeat()) return;
      isRepeated = true;
      send();
    };

    signal?.addEventListener('abort', giveUp);
    if (signal?.aborted) return giveUp();
    if (isRead) wait(untilRepeat, repeat);
    else wait(patience, giveUp);
    send();
  });
