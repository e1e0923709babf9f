/*
 * Follows what a customer tells a cart beside the goods: profile, addresses, note and app data.
 * The first tests write through GraphQL and REST and expect the cart to tell the same in both. The
 * last one names a registered customer on a cart and compares what the customer and others see of
 * it. Carts are made per test, and the order of calls matters, since later ones build on what the
 * cart has kept.
 */
import { openTestStore } from '../testing/openTestStore';

const { send, ask, signIn } = openTestStore();

test('a cart keeps what its customer says, and tells it in GraphQL and REST alike', async () => {
  const { orderFormId } = (await send('POST', '/api/checkout/pub/orderForm')).body;
  const read = async () => (await send('GET', `/api/checkout/pub/orderForm/${orderFormId}`)).body;
  // A new cart says null for what it hasn't been told, not an empty object.
  expect(await read()).toMatchObject({ clientProfileData: null, shippingData: null });

  // Aliases allow the same mutation several times in one document. GraphQL runs the top fields of
  // a mutation one after another, so `document` adds to what `name` left, and `movedHome` meets a
  // cart that already has both addresses. The variable `input` isn't declared in the document and
  // must do no harm.
  await ask(
    '',
    /* GraphQL */ `
      mutation ($orderFormId: ID) {
        name: updateOrderFormProfile(
          orderFormId: $orderFormId
          input: { email: "ana@example.co", firstName: "Ana" }
        ) {
          id
        }
        document: updateOrderFormProfile(
          orderFormId: $orderFormId
          input: { lastName: "Ruiz", document: "1020" }
        ) {
          id
        }
        home: updateSelectedAddress(
          orderFormId: $orderFormId
          input: { addressId: "home", city: "Bogotá", geoCoordinates: [-74.1, 4.6] }
        ) {
          id
        }
        work: updateSelectedAddress(
          orderFormId: $orderFormId
          input: { addressId: "work", city: "Cali" }
        ) {
          id
        }
        movedHome: updateSelectedAddress(
          orderFormId: $orderFormId
          input: { addressId: "home", city: "Chía" }
        ) {
          id
        }
        updateOrderFormOpenTextField(orderFormId: $orderFormId, input: { value: "Tocar" }) {
          value
        }
      }
    `,
    { orderFormId, input: 'not declared' },
  );
  // This needs a document of its own because these mutations take the id as a String and those
  // above as an ID. One variable can't serve both types.
  await ask(
    '',
    /* GraphQL */ `
      mutation ($orderFormId: String) {
        number: setOrderFormCustomData(
          orderFormId: $orderFormId
          appId: "age"
          field: "number"
          value: "1020"
        ) {
          orderFormId
        }
        terms: setOrderFormCustomData(
          orderFormId: $orderFormId
          appId: "age"
          field: "terms"
          value: "yes"
        ) {
          orderFormId
        }
      }
    `,
    { orderFormId, input: 'not declared' },
  );

  // Home was sent again after work, so it leads the list with its new city, and appears once.
  const home = { addressId: 'home', city: 'Chía' };
  const customApps = [{ id: 'age', major: 1, fields: { number: '1020', terms: 'yes' } }];
  // The last name comes from the second profile mutation, the email and first name from the first:
  // neither call may erase the other's fields.
  expect(await read()).toMatchObject({
    clientProfileData: { email: 'ana@example.co', firstName: 'Ana', lastName: 'Ruiz' },
    shippingData: {
      address: home,
      selectedAddresses: [home],
      availableAddresses: [home, { addressId: 'work' }],
    },
    openTextField: { value: 'Tocar' },
    customData: { customApps },
  });

  // The address is read through `shipping` here, while REST tells it under `shippingData`.
  const query = /* GraphQL */ `
    query ($orderFormId: ID) {
      orderForm(orderFormId: $orderFormId) {
        clientProfileData {
          firstName
          isValid
        }
        shipping {
          selectedAddress {
            city
          }
        }
        openTextField {
          value
        }
        customData {
          customApps {
            id
            major
            fields
          }
        }
      }
    }
  `;
  // With the email, both names and the document the profile is valid. In the REST test below, an
  // email and a document type alone aren't enough.
  const orderForm = {
    clientProfileData: { firstName: 'Ana', isValid: true },
    shipping: { selectedAddress: { city: 'Chía' } },
    openTextField: { value: 'Tocar' },
    customData: { customApps },
  };
  expect(await ask('', query, { orderFormId })).toEqual(orderForm);
  // Who names no cart means the one of their cookie.
  expect(await ask(`checkout.vtex.com=__ofid=${orderFormId}`, query)).toEqual(orderForm);
});

test('a cart takes the same by REST', async () => {
  const { orderFormId } = (await send('POST', '/api/checkout/pub/orderForm')).body;
  const path = `/api/checkout/pub/orderForm/${orderFormId}`;
  const buyer = { email: 'ana@example.co', documentType: 'Pasaporte' };
  await send('POST', `${path}/attachments/clientProfileData`, { ...buyer, isNew: true });
  await send('POST', `${path}/attachments/openTextField`, { value: 'Tocar' });
  // One request sets two fields, and the boolean has to come back as the text 'true'.
  const { body } = await send('PUT', `${path}/customData/age`, { number: '1020', terms: true });
  expect(body).toMatchObject({
    clientProfileData: { ...buyer, isValid: false },
    openTextField: { value: 'Tocar' },
    customData: { customApps: [{ id: 'age', fields: { number: '1020', terms: 'true' } }] },
  });
  // What a cart has no room for is dropped, although it was sent with the rest.
  expect(body.clientProfileData).not.toHaveProperty('isNew');
});

test('a cart that names a customer shows stars to all who aren’t signed in as that customer', async () => {
  // First name, last name and document together make a profile complete, and `maskFor` hides
  // nothing for a customer who lacks one of them.
  const eva = { firstName: 'Eva', lastName: 'Gómez Ríos', document: '52123456' };
  const evas = await signIn('eva@example.co', eva);
  // Ana has a complete profile too, so what she fails to see is due to her being someone else and
  // not to missing data.
  const others = await signIn('ana@example.co', { ...eva, firstName: 'Ana' });
  // Leo is a customer with a first name only, so a cart that names him stays clear.
  await send('POST', '/_store/customers', { email: 'leo@example.co', firstName: 'Leo' });
  const { orderFormId } = (await send('POST', '/api/checkout/pub/orderForm')).body;
  const path = `/api/checkout/pub/orderForm/${orderFormId}`;
  const address = {
    addressId: 'home',
    addressType: 'residential',
    receiverName: 'Hernán Ruiz',
    street: 'Calle 10 # 43-12',
    city: 'Medellín',
    postalCode: '05001',
    geoCoordinates: [-75.57, 6.21],
  };
  const sendTo = (sent: object) =>
    send('POST', `${path}/attachments/shippingData`, { selectedAddresses: [sent] });
  // The names and the document stay Eva's whatever the email, so only the email can change what is
  // shown.
  const name = (email: string) =>
    send('POST', `${path}/attachments/clientProfileData`, { ...eva, email });
  // Without a cookie this reads the cart as someone who isn't signed in.
  const read = async (cookie = '') => {
    const { clientProfileData, shippingData } = (await send('GET', path, undefined, cookie)).body;
    return { buyer: clientProfileData, address: shippingData.address };
  };
  const clear = { buyer: eva, address };
  // The first address keeps three characters at each end of the street, the last three of the
  // postal code and the first three of other texts: "05001" becomes "**001". Names in the profile
  // keep the first letter of each word. The id, type and coordinates stay readable.
  const masked = {
    buyer: { email: 'Eva@example.co', firstName: 'E**', lastName: 'G**** R***' },
    address: {
      ...address,
      receiverName: 'Her*** ****',
      street: 'Cal** ** * **-12',
      city: 'Med*****',
      postalCode: '**001',
    },
  };

  // The address is sent before anybody is named, so the cart holds it in clear.
  await sendTo(address);
  for (const email of ['nobody@example.co', 'leo@example.co']) {
    await name(email);
    expect(await read()).toMatchObject(clear);
  }
  // The answer to the very request that names Eva is masked already. The capital letter in the
  // email must not keep her profile from being found.
  expect((await name('Eva@example.co')).body.shippingData.address).toMatchObject(masked.address);
  // The same cart is read by nobody, by Ana and by Eva. Only Eva, who is signed in as its
  // customer, sees it in clear.
  expect([await read(), await read(others), await read(evas)]).toMatchObject([
    masked,
    masked,
    clear,
  ]);
  // GraphQL has to hide the same as REST, or one would give away what the other masks.
  const query = `query ($id: ID) {
    orderForm(orderFormId: $id) { shipping { selectedAddress { street } } }
  }`;
  const { shipping } = await ask('', query, { id: orderFormId });
  expect(shipping.selectedAddress.street).toBe(masked.address.street);

  // Stars that come back are an address like any other.
  await sendTo((await read()).address);
  // Eva reads in clear, so the stars she sees now are what the cart keeps: the masked address that
  // was sent back has replaced the real one.
  expect((await read(evas)).address.street).toBe(masked.address.street);
});
