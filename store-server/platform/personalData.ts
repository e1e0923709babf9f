/*
 * Serves the personal data and billing address of the signed-in customer, and the steps that prove
 * a document to be theirs. Routes for data go through forKnown, which stops customers who still
 * have to prove their identity. To get past it they claim a document, ask for a code and validate
 * it, in that order. The claim kept on the customer links these three requests. Most refusals are
 * told by the status field in the body.
 */
import { changeProfile } from '../customers/changeProfile';
import { documentCode } from '../customers/documentCode';
import { emailOf } from '../customers/emailOf';
import {
  claimDocument,
  findHolder,
  mustProveIdentity,
  proveIdentity,
  sendIdentityCode,
} from '../customers/proveIdentity';
import { mustBeSignedIn } from '../customers/signedIn';
import type { Customer } from '../customers/types';
import { json } from '../http/json';
import type { Call, Handler } from '../http/types';
import type { Area } from './area';

const base = '/v1/api/userservice';
/**
 * Built once and returned by several handlers, so no handler may change it.
 */
const done = json({ status: 'success' });
const refused = (message: string) => json({ status: 'error', message });

/** For the data of whoever has signed in, whatever document a request names. */
const forKnown =
  (handle: (customer: Customer, call: Call) => ReturnType<Handler>): Handler =>
  (call) => {
    const customer = mustBeSignedIn(call);
    // The handler doesn't run at all before the proof, so neither reads nor changes get through.
    // The check is made anew for each request.
    return mustProveIdentity(call.store, customer)
      ? json({ status: 'failed token' })
      : handle(customer, call);
  };

/**
 * Null and undefined become an empty text, so the answer has these fields even for an empty
 * profile. A 0 stays "0".
 */
const text = (value: unknown) => String(value ?? '');
/** The programme keeps telephones as numbers, but for those with a sign or a blank in them. */
const phone = (value: unknown) => (/^\d+$/.test(text(value)) ? Number(value) : text(value));

/** What the loyalty programme holds of its customers, and how they prove that a document is theirs. */
export const personalData: Area = {
  routes: {
    [`POST ${base}/personal-data`]: forKnown(({ profile, email, contactEmail, isMember }) =>
      json({
        isQP: isMember,
        result: {
          firstName: text(profile.firstName),
          lastName: text(profile.lastName),
          secondLastName: text(profile.secondLastName),
          documentType: documentCode(profile.documentType),
          documentNumber: text(profile.document),
          phone: phone(profile.homePhone),
          gender: text(profile.gender),
          birthdate: text(profile.birthDate).slice(0, 10).replaceAll('-', '/'),
          email: contactEmail ?? email,
        },
      }),
    ),

    [`PUT ${base}/personal-data`]: forKnown((customer, { body }) => {
      // A request without a body counts as an empty one and then fails for its missing consents,
      // not with an exception.
      const { firstName, lastName, secondLastName, gender, email, ...more } = body ?? {};
      const { phone, birthdate, privacityCheck, termsAndConditionsCheck, personalDataCheck } = more;
      // Checked before anything is stored, so a refused request leaves the profile as it was.
      if (!privacityCheck || !termsAndConditionsCheck) {
        return refused('Faltan la política de privacidad y los términos y condiciones');
      }
      changeProfile(customer, {
        firstName,
        lastName,
        secondLastName,
        gender,
        homePhone: phone,
        birthDate: birthdate,
      });
      // Only the contact address changes. The address of the account stays, since orders are
      // matched to their customer by it.
      if (email) customer.contactEmail = emailOf(email);
      // Agreeing makes a customer a member. Not agreeing ends no membership.
      if (personalDataCheck) customer.isMember = true;
      return done;
    }),

    [`POST ${base}/billing-address`]: forKnown(({ profile }) => {
      const { billingStreet: street, billingCity: city } = profile;
      // One of the two is enough for an answer, and the other is then an empty text. Only when
      // both are missing is it a 404.
      if (!street && !city) return json({ message: 'El cliente no tiene dirección' }, 404);
      return json({ result: { direccion: text(street), ciudad: text(city) } });
    }),

    [`PUT ${base}/billing-address`]: forKnown((customer, { body }) => {
      changeProfile(customer, { billingStreet: body?.address, billingCity: body?.city });
      return done;
    }),

    // This route and the two after it ask only for a sign-in. Behind forKnown they would be closed
    // to the very customers who need them to prove who they are.
    [`POST ${base}/identity/document`]: (call) => {
      const customer = mustBeSignedIn(call);
      const holder = findHolder(call.store, call.body?.documentType, call.body?.documentNumber);
      if (!holder) return refused('El documento no está registrado');
      // This only notes which holder the customer says they are. It takes the code to prove it.
      claimDocument(call.store, customer, holder);
      return done;
    },

    [`POST ${base}/identity/code`]: (call) => {
      const customer = mustBeSignedIn(call);
      const { holder } = customer.claim ?? {};
      // Reached when a code is asked for before a document was claimed.
      if (!holder) return refused('Falta el documento');
      const timeToResend = sendIdentityCode(call.store, customer, holder);
      const { email, homePhone } = holder;
      // The contact data are those of the holder, not of the profile. A telephone of digits alone
      // goes out as a number, such as 3001112233.
      return json({ status: 'success', result: { phone: phone(homePhone), email, timeToResend } });
    },

    [`POST ${base}/identity/code/validate`]: (call) => {
      const customer = mustBeSignedIn(call);
      const { documentType, documentNumber, otpCode } = call.body ?? {};
      // Compares the objects themselves, so findHolder must return the very holder that was
      // claimed. Naming another holder's document doesn't match.
      const isClaimed =
        customer.claim?.holder === findHolder(call.store, documentType, documentNumber);
      // Apps send the code as a number, which has lost its leading zeros.
      const code = text(otpCode).padStart(6, '0');
      // A document that doesn't match ends here without reaching proveIdentity. The answer is the
      // same as for a wrong code, so it doesn't tell which of the two failed.
      return isClaimed && proveIdentity(call.store, customer, code)
        ? done
        : refused('El código es incorrecto');
    },
  },
};
