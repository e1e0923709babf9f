import { json } from '../http/json';
import type { Call } from '../http/types';
import type { Area } from './area';

const parts = ['content', 'styles', 'hooks', 'machine', 'routes', 'theme'];

/** The document that replaces the screens and settings that the app shipped with. */
function document({ store: { framework } }: Call) {
  // The app takes a list for a document, an empty one too, and anything else for "nothing newer".
  if (!framework) return json({});
  const texts = parts.map((part) => {
    const value = framework[part];
    return [part, typeof value === 'string' ? value : JSON.stringify(value)];
  });
  return json([
    { versionBlock: 'local', versionApp: 'local', ...framework, ...Object.fromEntries(texts) },
  ]);
}

export const framework: Area = {
  routes: {
    'GET /app/v1/framework': document,
    'GET /app/v1/framework-all-version': document,
  },
};
