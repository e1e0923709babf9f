import type { CompiledHooks, JsonRecord } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';
import { master, postGraphql } from '@/framework/requests/postGraphql';
import { readJson } from '@/framework/requests/readJson';
import { answered, readPart } from '@/framework/requests/Reply';

import type { SignUpData } from '../machines/authentication/definition';
import { customerRecord } from '../session/signedInUser';
import { readSignIn } from '../token/readSignIn';
import { isValid } from './handleEditProfile';

const query = `mutation ($fields: ProfileInput, $customFields: [ProfileCustomFieldInput]) {
  updateProfile(fields: $fields, customFields: $customFields)
    @context(provider: "vtex.store-graphql") { email }
}`;

/**
 * Saves what the customer has said in a sign-up that they left, as far as their profile lacks it. Without an answer it
 * is tried again the next time; what the platform refuses is forgotten.
 */
export async function fillProfile(profile: JsonRecord, hooks: CompiledHooks): Promise<void> {
  const { leftSignUp } = customerRecord() ?? {};
  if (!leftSignUp) return;
  const lacking = lackingIn(profile, leftSignUp);
  const isComplete = Object.keys(lacking).length === 0;
  const signIn = await readSignIn(hooks);
  const { came } = isComplete ? answered(true) : await save(lacking);
  const isSettled = came === 'answer' || (came === 'refusal' && (await isValid(signIn, hooks)));
  if (!isSettled || signIn.hasSignedOut()) return;
  // The record forgets a birth date that isn't sent again.
  const { birthDate } = customerRecord() ?? {};
  stateMachines.send('authentication', 'SET_USER_DATA', {
    user: { birthDate, ...(came === 'answer' && lacking), leftSignUp: undefined },
  });
}

function lackingIn(profile: JsonRecord, { typeDocument, ...said }: SignUpData): SignUpData {
  // A field that the profile lacks holds the text of its path, such as "profile.document".
  const lacks = (field: string) => /^(profile\..*|\s*)$/.test(String(profile[field] ?? ''));
  const lacking: SignUpData = Object.fromEntries(
    Object.entries(said).filter(([field]) => lacks(field)),
  );
  // A document's type is nothing without its number.
  return lacking.document ? { ...lacking, typeDocument } : lacking;
}

const save = async ({ typeDocument, ...fields }: SignUpData) => {
  const customFields = typeDocument ? [{ key: 'documentType', value: typeDocument }] : undefined;
  const reply = await ask(
    async (signal) => readJson(await postGraphql(query, { fields, customFields }, master, signal)),
    { twice: true },
  );
  return readPart(reply, ({ data }) => data.updateProfile);
};
