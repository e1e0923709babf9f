/*
 * Describes, for hooks that deal with personal data, billing address and proof of identity, how to
 * prepare the app, which request should go out and what should come back. The table goes to
 * testTemplates together with the shop, whose store is reset before each test, so an input
 * function has to build up its whole state itself. The usual path is to sign in, write or register
 * what the hook needs, and return the input for the hook.
 */
import type { TestedApp } from './openApp';
import { ana, openShop } from './openShop';
import { testTemplates } from './testTemplates';

const shop = openShop();
const { email, password } = ana;
const service = '/v1/api/userservice';
const document = { documentType: 'CC', documentNumber: '52000111' };
const success = { status: 'success' };

/**
 * The request body carries the input twice, once nested and once spread: given({ city: '91001' })
 * is { input: { city: '91001' }, city: '91001' }.
 */
const given = (input: object) => ({ input, ...input });

async function signIn(app: TestedApp) {
  await app.run('useSignInWithEmailAndPasswordAuthentication', { email, password });
}

/** The loyalty programme knows Ana's document from its shops, and she enters it. */
async function nameDocument(app: TestedApp) {
  // The holder shares Ana's email and has the same number as the document constant; the steps
  // about codes build on that match.
  await shop.control('POST', 'holders', { document: '52000111', email, homePhone: '3001112233' });
  await signIn(app);
  await app.run('useGetHaveData', { input: document });
}

/**
 * Asks without naming a document, so the answer has to come from who is signed in.
 */
const asked = { documentNumber: null, documentType: null };
const personalData = {
  firstName: 'Ana María',
  lastName: 'Ruiz',
  secondLastName: '',
  birthdate: '1990-05-12',
  gender: 'F',
  phone: '3001112233',
  electronica: false,
  email,
  privacityCheck: true,
  termsAndConditionsCheck: true,
  personalDataCheck: true,
};
const address = { city: '91001', address: 'Calle 8 # 9-10' };
const clientProfileData = {
  document: '52000111',
  documentType: 'CC',
  email,
  firstName: 'Ana',
  lastName: 'Ruiz',
  phone: '3001112233',
};

testTemplates(shop, {
  useGetPersonalData: {
    // Writes the data first so that there is something to read. The birthdate goes in as
    // 1990-05-12 and is expected back as 1990/05/12, and the document number as an empty string,
    // because none was written.
    async input(app) {
      await signIn(app);
      await app.run('useSetPersonalData', { input: personalData });
      return { input: asked };
    },
    does: [[`POST ${service}/personal-data`, given(asked)]],
    answers: {
      isQP: true,
      result: { firstName: 'Ana María', birthdate: '1990/05/12', documentNumber: '', email },
    },
  },
  useSetPersonalData: {
    async input(app) {
      await signIn(app);
      return { input: personalData };
    },
    does: [[`PUT ${service}/personal-data`, given(personalData)]],
    answers: success,
  },
  useGetBillingAddress: {
    // The fields change names on the way: what is saved as address and city is read back as
    // direccion and ciudad.
    async input(app) {
      await signIn(app);
      await app.run('useSetBillingAddress', { input: address });
      return { input: asked };
    },
    does: [[`POST ${service}/billing-address`, given(asked)]],
    answers: { result: { direccion: 'Calle 8 # 9-10', ciudad: '91001' } },
  },
  useSetBillingAddress: {
    async input(app) {
      await signIn(app);
      return { input: address };
    },
    does: [[`PUT ${service}/billing-address`, given(address)]],
    answers: success,
  },
  useSetClientProfileData: {
    // The order form has to exist before its profile can be attached, and fillCart supplies its id
    // for the path.
    async input(app) {
      await signIn(app);
      return { env: { orderFormId: await app.fillCart('9001') }, clientProfileData };
    },
    does: [
      [
        expect.stringMatching(/^POST .*\/orderForm\/\w+\/attachments\/clientProfileData$/),
        { clientProfileData, ...clientProfileData },
      ],
    ],
    answers: { clientProfileData },
  },
  useGetHaveData: {
    async input(app) {
      await nameDocument(app);
      return { input: document };
    },
    does: [[`POST ${service}/identity/document`, given(document)]],
    answers: success,
  },
  useSendOtpVerify: {
    // Entering the document comes first, as this hook gets no input that could name it. The phone
    // registered as a string is expected back as a number.
    async input(app) {
      await nameDocument(app);
      return {};
    },
    does: [[`POST ${service}/identity/code`]],
    answers: { result: { phone: 3001112233, email, timeToResend: 60 } },
  },
  useVerifyOtp: {
    // A code exists only once useSendOtpVerify has finished, and readCode then takes it from the
    // newest mail. It arrives as text, while the request is expected to hold a number.
    async input(app) {
      await nameDocument(app);
      await app.run('useSendOtpVerify');
      return { input: { ...document, otpCode: Number(await shop.readCode()) } };
    },
    does: [
      [
        `POST ${service}/identity/code/validate`,
        expect.objectContaining({ otpCode: expect.any(Number) }),
      ],
    ],
    answers: success,
  },
});
