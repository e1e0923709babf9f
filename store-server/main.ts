import { createStoreServer } from './createStoreServer';
import { exampleCustomer } from './exampleCustomer';

const { email, password } = exampleCustomer;

createStoreServer({
  port: Number(process.env.PORT || 4000),
  host: process.env.HOST || undefined,
  appFolder: process.env.APP_FOLDER,
  appServer: process.env.APP_SERVER,
  customer: exampleCustomer,
  // Printed as a value: any website can ask for a code, for an address that holds commands to the terminal.
  onMail: (mail) => console.log('The store mails', mail),
}).then(
  ({ url }) => {
    console.log(`Norvanta is open at ${url}`);
    console.log(`To look around as a member, sign in as ${email} with ${password}`);
  },
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
