import { buildWebApp, installDependencies, run } from './prepare.mjs';

/** One command from a fresh clone to a working shop. */
installDependencies();
process.env.APP_FOLDER = await buildWebApp();
const server = await run('tsx', ['store-server/main.ts'], { show: true });
process.exit(server.code);
