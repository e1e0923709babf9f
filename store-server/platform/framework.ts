/*
 * Assembles one document from the store's content and serves it under both framework routes.
 * `ownDocument` builds a full default from the catalog, the hours and the content. What
 * `call.store.framework` holds is laid over that, and the known parts are then turned into JSON
 * text.
 */
import { configuration } from '../content/configuration';
import { layOver } from '../content/layOver';
import { json } from '../http/json';
import type { Call } from '../http/types';
import type { Area } from './area';
import { pictureAddress } from './pictureAddress';

/**
 * Only these parts are sent as text. Other keys of the store's framework go out as they are.
 */
const parts = ['content', 'styles', 'hooks', 'machine', 'routes', 'theme'];

/** The document that replaces the screens and settings that the app shipped with. */
function document(call: Call) {
  // The spread is shallow: a `machine` set in the store replaces the default one whole, with its
  // context and states, and isn't merged into it.
  const framework = { ...ownDocument(call), ...call.store.framework };
  const texts = parts.map((part) => {
    const value = framework[part];
    // A part that is already text must not be encoded again, or the app would get a quoted string
    // in place of the JSON.
    return [part, typeof value === 'string' ? value : JSON.stringify(value)];
  });
  // The texts come last so that they replace the objects of the same name. The two versions come
  // first, so the store's framework can override them.
  return json([
    { versionBlock: 'local', versionApp: 'local', ...framework, ...Object.fromEntries(texts) },
  ]);
}

/** The app's own screens, with a menu of what this store sells. */
function ownDocument({ store, url }: Call): Record<string, unknown> {
  const served = configuration(
    store.catalog,
    (name) => pictureAddress(name, url.origin),
    store.express.hours,
  );
  const context = layOver(store.content, served);
  const on = { RESET: { actions: ['reset'] }, FILTER_DATA: { actions: ['filter-data'] } };
  const config = { id: 'cmsManager', initial: 'default', context, states: { default: { on } } };
  // Each part starts as an empty object, so the ones not filled here go out as "{}" and aren't
  // missing.
  const empty = Object.fromEntries(parts.map((part) => [part, {}]));
  return { ...empty, machine: { cmsManager: { config } } };
}

export const framework: Area = {
  routes: {
    'GET /app/v1/framework': document,
    'GET /app/v1/framework-all-version': document,
  },
};
