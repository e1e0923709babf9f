import { setTimeout } from 'node:timers/promises';

import { installDependencies, needPort, run } from './prepare.mjs';

/** The shop with the toolkit's development server behind it: the app follows every edit. */
await needPort('PORT', 4000, 'npm run dev', process.env.HOST || '127.0.0.1');
await needPort('RCT_METRO_PORT', 8081, 'npm run dev');
installDependencies();
/** What phones know the app by. */
const scheme = 'movil.norvanta.domicilios';
const toolkitPort = process.env.RCT_METRO_PORT || '8081';
process.env.APP_SERVER = `http://localhost:${toolkitPort}`;
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** The toolkit prints an address too, at which the app has no store. The store's own is to stand below it. */
async function openStore() {
  const isReady = () => fetch(`${process.env.APP_SERVER}/status`).catch(() => false);
  while (!(await isReady())) await setTimeout(200);
  return run('tsx', ['store-server/main.ts'], { show: true });
}

const ended = await Promise.race([
  run('expo', ['start', '--dev-client', '--scheme', scheme, '--port', toolkitPort], {
    show: true,
    env,
  }),
  openStore(),
]);
process.exit(ended.code);
