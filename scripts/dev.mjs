import { installDependencies, run } from './prepare.mjs';

/** The shop with the toolkit's development server behind it: the app follows every edit. */
installDependencies();
/** What phones know the app by. */
const scheme = 'movil.norvanta.domicilios';
const toolkitPort = process.env.RCT_METRO_PORT ?? '8081';
process.env.APP_SERVER = `http://localhost:${toolkitPort}`;
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const ended = await Promise.race([
  run('tsx', ['store-server/main.ts'], { show: true }),
  run('expo', ['start', '--dev-client', '--scheme', scheme, '--port', toolkitPort], {
    show: true,
    env,
  }),
]);
process.exit(ended.code);
