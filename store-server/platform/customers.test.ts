import { openTestStore } from '../testing/openTestStore';

const ana = 'ana@example.co';
const eva = 'eva@example.co';

const { send, ask, signIn } = openTestStore();
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

const createDocument = /* GraphQL */ `
  mutation ($acronym: String!, $document: DocumentInput) {
    createDocument(acronym: $acronym, document: $document) {
      documentId
    }
  }
`;
const updateDocument = /* GraphQL */ `
  mutation ($acronym: String!, $document: DocumentInput) {
    updateDocument(acronym: $acronym, document: $document) {
      documentId
    }
  }
`;
const documents = /* GraphQL */ `
  query ($acronym: String, $fields: [String], $where: String) {
    documents(acronym: $acronym, fields: $fields, where: $where, pageSize: 100) {
      id
      fields {
        key
        value
      }
    }
  }
`;
const fieldsOf = (fields: object) => ({
  fields: Object.entries(fields).map(([key, value]) => ({ key, value })),
});

/** A clock that goes on only when it is told to, in milliseconds. */
function passTime() {
  let now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  return (ms: number) => void (now += ms);
}

test('a profile keeps what its customer says, and its address', async () => {
  const cookie = await signIn(ana, { firstName: 'Ana', documentType: 'CC' });
  const update = /* GraphQL */ `
    mutation ($fields: ProfileInput, $customFields: [ProfileCustomFieldInput]) {
      updateProfile(fields: $fields, customFields: $customFields) {
        id
      }
    }
  `;
  const customFields = [{ key: 'documentType', value: 'CE' }];
  await ask(cookie, update, { fields: { email: ana, lastName: 'Ríos' }, customFields });
  expect(await ask(cookie, update, { fields: { email: eva, lastName: 'Mora' } })).toBeNull();

  const query =
    '{ profile(customFields: "documentType") { email firstName lastName customFields { key value } } }';
  expect(await ask(cookie, query)).toEqual({
    email: ana,
    firstName: 'Ana',
    lastName: 'Ríos',
    customFields,
  });
});

test('addresses are saved, changed, and deleted by their label', async () => {
  const cookie = await signIn(ana, { addresses: [{ addressName: 'Oficina', city: 'Cali' }] });
  const { id } = await ask(
    cookie,
    'mutation ($address: AddressInput!) { saveAddress(address: $address) { id } }',
    { address: { addressName: 'Casa', city: 'Bogotá', geoCoordinates: [-74.1, 4.6] } },
  );
  const updated = await ask(
    cookie,
    `mutation ($id: String, $fields: AddressInput) {
      updateAddress(id: $id, fields: $fields) {
        addresses { id addressName city geoCoordinates }
      }
    }`,
    { id, fields: { city: 'Tunja' } },
  );
  const home = { id, addressName: 'Casa', city: 'Tunja', geoCoordinates: [-74.1, 4.6] };
  expect(updated.addresses).toEqual([expect.objectContaining({ addressName: 'Oficina' }), home]);

  const left = 'mutation { deleteAddress(id: "Oficina") { addresses { id } } }';
  expect(await ask(cookie, left)).toEqual({ addresses: [{ id }] });
  expect(await ask(cookie, left)).toBeNull();
});

test('documents are found by their fields, by their owner alone', async () => {
  const cookie = await signIn(ana);
  const create = async (fields: object) =>
    (await ask(cookie, createDocument, { acronym: 'WL', document: fieldsOf(fields) })).documentId;
  const market = await create({ name: 'Mercado', owner: ana, quantity: 1 });
  const party = await create({ name: 'Fiesta', owner: ana, active: 'true' });
  await ask(cookie, updateDocument, {
    acronym: 'WL',
    document: fieldsOf({ id: party, active: 'false' }),
  });
  passTime()(1000);

  const search = {
    acronym: 'WL',
    fields: ['name', 'quantity'],
    where: `owner="${ana}" AND active=true`,
  };
  expect(await ask(cookie, documents, search)).toEqual([
    { id: market, ...fieldsOf({ name: 'Mercado', quantity: '1' }) },
  ]);

  const stranger = await signIn(eva);
  expect(await ask(stranger, documents, search)).toEqual([]);
  for (const id of [market, 'nobody’s', '']) {
    const theft = { acronym: 'WL', document: fieldsOf({ id, name: 'Mío' }) };
    expect(await ask(stranger, updateDocument, theft)).toBeNull();
  }
});

test('documents are searched as they were a second ago', async () => {
  const cookie = await signIn(ana);
  const write = (mutation: string, fields: object) =>
    ask(cookie, mutation, { acronym: 'WL', document: fieldsOf(fields) });
  const search = { acronym: 'WL', fields: ['name'], where: 'active=true' };
  const names = async () => (await ask(cookie, documents, search)).map(nameOf);
  const nameOf = ({ fields }: ReturnType<typeof fieldsOf>) => fields[0]?.value;
  const wait = passTime();

  const { documentId: id } = await write(createDocument, { name: 'Mercado' });
  expect(await names()).toEqual([]);
  wait(1000);
  expect(await names()).toEqual(['Mercado']);
  await write(updateDocument, { id, name: 'Mercado semanal' });
  wait(500);
  await write(updateDocument, { id, active: 'false' });
  expect(await names()).toEqual(['Mercado']);
  wait(500);
  expect(await names()).toEqual(['Mercado semanal']);
  wait(500);
  expect(await names()).toEqual([]);
});

test('sixty documents that are written at once are all found', async () => {
  const cookie = await signIn(ana);
  const wait = passTime();
  const written = await Promise.all(
    Array.from({ length: 60 }, async (_, number) => {
      const fields = { active: 'true', listId: 'a', skuId: `${number}`, quantity: 1 };
      const document = fieldsOf(fields);
      const { documentId } = await ask(cookie, createDocument, { acronym: 'WI', document });
      return { id: documentId, ...fieldsOf({ ...fields, quantity: '1', id: documentId }) };
    }),
  );
  wait(1000);
  const wanted = ['active', 'listId', 'skuId', 'quantity', 'id'];
  const search = { acronym: 'WI', fields: wanted, where: 'listId="a" AND active=true' };
  const found = await ask(cookie, documents, search);
  expect(found).toHaveLength(60);
  expect(found).toEqual(expect.arrayContaining(written));
});

test('the control gives a customer lists that are found at once', async () => {
  const cookie = await signIn(ana, { lists: { Mercado: ['9001', '9002'], Fiesta: [] } });
  const find = (acronym: string, fields: string[], where: string) =>
    ask(cookie, documents, { acronym, fields, where: `${where} AND active=true` });
  const [market, ...others] = await find('WL', ['name'], `owner="${ana}"`);
  expect([market, ...others].map(({ fields }) => fields)).toEqual([
    fieldsOf({ name: 'Mercado' }).fields,
    fieldsOf({ name: 'Fiesta' }).fields,
  ]);
  const items = await find('WI', ['skuId', 'quantity'], `listId="${market.id}"`);
  expect(items.map(({ fields }: typeof market) => fields)).toEqual([
    fieldsOf({ skuId: '9001', quantity: '1' }).fields,
    fieldsOf({ skuId: '9002', quantity: '1' }).fields,
  ]);
  const wrong = { email: eva, lists: ['Mercado'] };
  expect(await send('POST', '/_store/customers', wrong)).toMatchObject({ status: 400 });
});

test('a sign-up record is the profile of the customer who writes it', async () => {
  const cookie = await signIn(ana);
  const signUp = (email: string) => {
    const document = fieldsOf({ email, firstName: 'Ana' });
    return ask(cookie, createDocument, { acronym: 'CL', document });
  };
  const { documentId } = await signUp(ana);
  expect(await ask(cookie, '{ profile { id firstName } }')).toEqual({
    id: documentId,
    firstName: 'Ana',
  });
  expect(await signUp(eva)).toBeNull();
});

test('a password changes for who knows the old one', async () => {
  const cookie = await signIn(ana);
  const change = (currentPassword: string) =>
    ask(
      cookie,
      `mutation ($email: String!, $currentPassword: String!, $newPassword: String!) {
        redefinePassword(email: $email, currentPassword: $currentPassword, newPassword: $newPassword)
      }`,
      { email: ana, currentPassword, newPassword: 'Papaya-43' },
    );
  expect(await change('wrong')).toBeNull();
  expect(await change('Mango-42')).toBe('Success');
  expect(await change('Mango-42')).toBeNull();
});

test.each([
  '{ profile { id } }',
  '{ documents(acronym: "WL") { id } }',
  'mutation { updateProfile { id } }',
  'mutation { saveAddress(address: {}) { id } }',
  'mutation { createDocument(acronym: "WL") { id } }',
])('nobody who has not signed in gets %s', async (query) => {
  await signIn(ana);
  expect(await ask('VtexIdclientAutCookie=invented', query)).toBeNull();
});

test('the session says who has signed in', async () => {
  const cookie = await signIn(ana);
  const namespacesFor = async (cookie?: string) =>
    (await send('GET', '/api/sessions?items=*', undefined, cookie)).body.namespaces;
  expect(await namespacesFor(cookie)).toEqual({
    store: { channel: { value: '1' } },
    profile: { isAuthenticated: { value: 'true' } },
    authentication: { storeUserEmail: { value: ana } },
  });
  expect(await namespacesFor()).toEqual({
    store: { channel: { value: '1' } },
    profile: { isAuthenticated: { value: 'false' } },
  });
});

test('customers delete their own account, and with it all but their orders', async () => {
  const facts = { addresses: [{ addressName: 'Casa' }], lists: { Mercado: [] } };
  const cookie = await signIn(ana, facts);
  const evas = await signIn(eva);
  expect(await ask(cookie, documents, { acronym: 'WL' })).toHaveLength(1);
  const { id } = await ask(cookie, '{ profile { id } }');
  const remove = (who: string) =>
    send('DELETE', `/v1/api/userservice/account/${id}`, undefined, who);

  expect([await remove(''), await remove(evas)]).toMatchObject([{ status: 401 }, { status: 403 }]);
  expect(await remove(cookie)).toMatchObject({ status: 200, body: { status: 'success' } });
  expect(await ask(cookie, '{ profile { id } }')).toBeNull();
  expect(await ask(evas, '{ profile { email } }')).toEqual({ email: eva });

  // Whoever comes back begins anew.
  const anew = await signIn(ana);
  expect(await ask(anew, '{ profile { addresses { id } } }')).toEqual({ addresses: [] });
  expect(await ask(anew, documents, { acronym: 'WL' })).toEqual([]);
  expect((await remove(anew)).status).toBe(403);
  expect(await ask(cookie, '{ profile { id } }')).toBeNull();
});

test('anybody may ask whether an address is known', async () => {
  await signIn('ana+app@example.co');
  const search = (email: string) =>
    send('GET', `/api/dataentities/CL/search?_fields=email&_where=email=${email}`);
  expect((await search('Ana%2Bapp@example.co')).body).toEqual([{ email: 'ana+app@example.co' }]);
  expect((await search(eva)).body).toEqual([]);
});

test.each([
  ['Armenia, Quindio', { codeDane: '63001', geoCoordinates: [-75.6808, 4.536] }],
  ['Armenia', { codeDane: '63001', geoCoordinates: [-75.6808, 4.536] }],
  ['Armenia, Antioquia', { codeDane: '05059', geoCoordinates: [-75.7866, 6.1557] }],
  ['bogota, d.c.', { codeDane: '11001', geoCoordinates: [-74.107, 4.6493] }],
  ['Gotham', null],
])('where the address book finds a street in %s', async (city, place) => {
  const query = `query ($city: String!, $street: String!) {
    address(city: $city, street: $street) { codeDane geoCoordinates }
  }`;
  expect(await ask('', query, { city, street: 'Calle 0' })).toEqual(place);
  expect(await ask('', query, { city, street: 'Calle Real' })).toBeNull();
});
