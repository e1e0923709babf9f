import { cookieJar } from '../cookies';
import { changedCart, inTurnOfCart } from './cartTurns';
import { exchange, RedirectError } from './exchange';
import type { HttpAnswer, HttpInit, HttpRequest } from './types';

export type { HttpAnswer, HttpInit, HttpRequest } from './types';

/**
 * Phones wait for ever on a connection that has died silently, some of them even after an abort. A change ends after so
 * long, and so does an answer that has begun to come: nobody tells how much of it is there.
 */
const untilDead = 60_000;
/** A read is sent once more when nothing of an answer has come for so long. */
const untilRepeat = 4000;
/** When nothing has come for so long since then either, it ends. */
const untilEnd = 16_000;
/** A service, or a gateway before it, says by these that the answer has got lost. */
const losses = [500, 502, 503, 504];

/** Whether the latest read was lost twice like that. A platform in trouble mustn't be asked for everything twice. */
let wasLostTwice = false;

/**
 * A service that has got slow, and is then asked for everything twice, stays slow. So its answers pay for the repeats
 * after a silence: five for each one, and a phone saves up for three. With ten all of them together stay slow for long.
 */
const repeatCost = 5;
const mostAnswers = 3 * repeatCost;
const unspentAnswers = new Map<string, number>();

export const httpRequest: HttpRequest = (url, init = {}) => {
  const orderFormId = changedCart(url, init);
  const ask = () => request(url, init);
  return orderFormId ? inTurnOfCart(orderFormId, init.signal, ask) : ask();
};

/**
 * Whom a request asks, by its address without any ids: these come after the first four parts of a path. What is asked in
 * GraphQL shares one address, and is told apart by its document.
 */
function serviceOf(url: string, body = ''): string {
  const [address = ''] = url.split('?');
  const [document = ''] = /^{"query":"[^"]*/.exec(body) ?? [];
  return address.split('/', 7).join('/') + document;
}

const request = (url: string, { signal, reads, ...init }: HttpInit) =>
  new Promise<HttpAnswer>((resolve, reject) => {
    const isRead = reads ?? (init.method ?? 'GET') === 'GET';
    const isForgotten = cookieJar.watchForRemoval();
    const underWay = new Set<AbortController>();
    const service = serviceOf(url, init.body);
    const unspent = () => unspentAnswers.get(service) ?? mostAnswers;
    // Asked as it is sent: a connection dies under many reads at once. Later answers pay for what that costs too much.
    const mayRepeat = unspent() >= repeatCost;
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

    /** `price` is what a repeat has cost. It is given back when that is answered first: then the first request was lost. */
    const send = (price = 0) => {
      const call = new AbortController();
      underWay.add(call);
      const hear = (status: number) => {
        if (losses.includes(status)) return;
        wasLostTwice = false;
        unspentAnswers.set(service, Math.min(unspent() + 1 + price, mostAnswers));
        // The first answer counts, and the line is free for it.
        underWay.forEach((other) => other !== call && drop(other));
        wait(untilDead, giveUp);
      };
      const settle = (isLost: boolean, tell: () => void) => {
        if (!underWay.delete(call) || (isLost && underWay.size > 0)) return;
        if (isLost && canRepeat() && !wasLostTwice) return repeat();
        end();
        tell();
      };
      exchange(url, { ...init, signal: call.signal }, hear).then(
        (answer) => {
          const isLost = losses.includes(answer.status);
          if (isLost && isRepeated) wasLostTwice = true;
          settle(isLost, () => resolve(answer));
        },
        (error) => settle(!(error instanceof RedirectError), () => reject(error)),
      );
    };
    // Nobody asks again for a customer who has signed out.
    const canRepeat = () => isRead && !isRepeated && !isForgotten();
    const repeat = (price = 0) => {
      wait(untilEnd, giveUp);
      if (!canRepeat()) return;
      isRepeated = true;
      send(price);
    };
    const hearNothing = () => {
      if (!mayRepeat) return wait(untilEnd, giveUp);
      unspentAnswers.set(service, unspent() - repeatCost);
      repeat(repeatCost);
    };

    signal?.addEventListener('abort', giveUp);
    if (signal?.aborted) return giveUp();
    if (isRead) wait(untilRepeat, hearNothing);
    else wait(untilDead, giveUp);
    send();
  });
