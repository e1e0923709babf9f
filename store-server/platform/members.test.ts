/*
 * Asks the three membership services about a document, as its owner, as another customer and as
 * nobody. `lookUp` sends all three requests and returns their answers in a fixed order, which the
 * expectations rely on.
 */
import { openTestStore } from '../testing/openTestStore';

const { send, signIn } = openTestStore();
const service = '/v1/api/userservice';

async function lookUp(cookie: string, document: string, documentType = 'CC') {
  const answers = await Promise.all([
    send('POST', `${service}/membership`, { documentNumber: document, documentType }, cookie),
    send('GET', `${service}/membership/own`, undefined, cookie),
    send('POST', `${service}/employees`, { numeroDocumento: document }, cookie),
  ]);
  // A refusal is reduced to its status, so bodies and refusals fit in one list.
  return answers.map(({ status, body }) => (status === 200 ? body : status));
}

test('customers learn who they are, and nobody else does', async () => {
  const ana = await signIn('ana@example.co', {
    document: '1020',
    isMember: true,
    employeeCode: '40123',
  });
  const eva = await signIn('eva@example.co', { document: '1030' });
  expect(await lookUp(ana, '1020')).toMatchObject([
    { status: 'success' },
    { isQPToken: true },
    { code: 200, result: [{ empleado: true, codigo_empleado: '40123' }] },
  ]);
  // The document is right, yet the type isn't two capital letters, so membership is refused. Only
  // the first answer is checked because the other services aren't sent the type.
  const byName = await lookUp(ana, '1020', '(CC)Cédula de ciudadanía');
  expect(byName[0]).toMatchObject({ status: 'error' });
  const nobody = [
    { status: 'error' },
    { isQPToken: false },
    { code: 200, result: [{ empleado: false, codigo_empleado: null }] },
  ];
  expect(await lookUp(eva, '1030')).toMatchObject(nobody);
  // Asking about Ana's document gives Eva the same answers as asking about her own, so she can't
  // tell that it belongs to a member.
  expect(await lookUp(eva, '1020')).toMatchObject(nobody);
  expect(await lookUp('', '1020')).toEqual([401, 401, 401]);
});
