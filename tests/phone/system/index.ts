/*
 * Puts the phone's system together inside the app's script engine: it first limits the engine,
 * then installs the globals and native modules through which the app reaches the phone, and
 * exports the handle by which the phone drives the app. Events come in as JSON text and are parsed
 * here, so their objects are made by the app's own engine.
 */
import { clientCookies, community, storage, webCookies } from './community';
import { announce, call, countListeners, globals, watchListeners } from './globals';
import { limitEngine } from './limitEngine';
import { linked, nativeCode } from './linked';
import { reactNative } from './reactNative';
import { countToolkitListeners, secrets, toolkit } from './toolkit';
import { roots, tell, viewManager } from './views';
import type { System, View } from './types';

/** What a phone's system gives an app. It runs beside the app, in the same script engine. */

limitEngine();
const nativeModule = linked(nativeCode.modules, { ...reactNative, ...community });
Object.assign(globalThis, globals, {
  nativeFabricUIManager: viewManager,
  __turboModuleProxy: nativeModule,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => nativeModule(String(name)) ?? undefined }),
  expo: toolkit,
});

const read = (json = '{}') => JSON.parse(json);
/** Each time that the app is drawn it gets another one. */
let rootTag = 1;

export const system: System = {
  roots,
  storage,
  secrets,
  webCookies,
  clientCookies,
  startApp() {
    watchListeners();
    call('AppRegistry', 'runApplication', 'main', { rootTag, initialProps: {}, fabric: true }, 1);
  },
  stopApp() {
    (globalThis as any).RN$stopSurface(rootTag);
    // Comes after the stop, which needs the old tag: the starts get 1, 11, 21 and so on.
    rootTag += 10;
  },
  countListeners: () => countListeners() + countToolkitListeners(),
  tell: (view, event, json, priority) => tell(view, event, read(json), priority),
  touch(view: View, event, json) {
    const touch = { ...read(json), target: view.instance };
    // A finger that has left is no longer among the touches, but still among the changed ones.
    const touches = event === 'topTouchEnd' ? [] : [touch];
    tell(view, event, { ...touch, touches, targetTouches: touches, changedTouches: [touch] });
  },
  call: (name, method, json) => call(name, method, read(json)),
  announce: (event, json) => announce(event, read(json)),
};
