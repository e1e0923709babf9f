/*
 * Runs the script in a jsdom page on fake timers, once with the player there from the start and
 * once with it added after the first tidying.
 */
import { JSDOM } from 'jsdom';

import { playerScript } from './playerScript';

jest.useFakeTimers();

const page = (player: string) =>
  `<div id="app"><p id="header-bar"></p>${player}<p class="watch-below-the-player"></p></div>`;

test.each([
  ['stands there', page('<b id="player-container-id"></b>'), ''],
  ['comes late', '', page('<b class="player-cinematics"></b>')],
])('leaves the player alone when it %s, and tells', async (_, first, later) => {
  // Allows eval from the test without running scripts of the page itself.
  const { window } = new JSDOM(first, { runScripts: 'outside-only' });
  const { body } = window.document;
  const postMessage = jest.fn();
  window.ReactNativeWebView = { postMessage };
  window.eval(playerScript(42.4));
  // The script waits this long before it first tidies and starts to observe.
  await jest.advanceTimersByTimeAsync(2000);
  body.insertAdjacentHTML('beforeend', later);
  // No time passes, so it is the observer, not the next interval, that handles the late player.
  await jest.advanceTimersByTimeAsync(0);
  expect(postMessage).toHaveBeenCalledWith('done');
  expect([...body.querySelectorAll('*')].map(({ tagName }) => tagName)).toEqual(['DIV', 'B']);
  expect(body.querySelector('b')!.style.marginTop).toBe('42px');
});
