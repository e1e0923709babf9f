import { createStoreServer } from './createStoreServer';

createStoreServer({
  port: Number(process.env.PORT || 4000),
  host: process.env.HOST || undefined,
  appFolder: process.env.APP_FOLDER,
  appServer: process.env.APP_SERVER,
}).then(
  ({ url }) => console.log(`Norvanta is open at ${url}`),
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
