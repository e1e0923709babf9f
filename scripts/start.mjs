import { buildWebApp, installDependencies, needPort, run } from './prepare.mjs';

/** One command from a fresh clone to a working shop. */
await needPort('PORT', 4000, 'npm start', process.env.HOST || '127.0.0.1');
installDependencies();
process.env.APP_FOLDER = await buildWebApp();
const server = await run('tsx', ['store-server/main.ts'], { show: true });
process.exit(server.code);
