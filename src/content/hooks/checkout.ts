import { graphql } from './requests';
import { given, readCustomer } from './steps';
import { template } from './template';

const updatesBuyer = { ...graphql('updateProfileOrderForm'), requires: ['updateOrderFormProfile'] };

/** A field of the customer's record that they have filled. */
const said = (field: string) => ({
  pathValue: `context.user.${field}`,
  parseFunction: 'UserData',
  function: 'SaidOnly',
  sync: true,
});

/** Tells a cart that the signed-in customer buys it. */
export const useUpdateProfileCheckout = template({
  name: 'useUpdateProfileCheckout',
  ...updatesBuyer,
  exec: [
    readCustomer,
    {
      name: 'useUpdateProfileCheckout',
      dependsOn: 'StateMachine',
      params: [
        {
          orderFormId: '{orderFormId}',
          input: {
            email: given('context.user.email'),
            firstName: said('firstName'),
            lastName: said('lastName'),
            document: said('document'),
            documentType: given('documentType'),
            phone: said('homePhone'),
          },
        },
      ],
    },
  ],
});

/** Tells a cart the e-mail address of the guest who buys it. */
export const useUpdateProfileCheckoutUnauthorized = template({
  name: 'useUpdateProfileCheckoutUnauthorized',
  ...updatesBuyer,
  exec: [
    readCustomer,
    {
      name: 'useUpdateProfileCheckoutUnauthorized',
      dependsOn: 'StateMachine',
      params: [{ orderFormId: '{orderFormId}', input: { email: given('context.user.email') } }],
    },
  ],
});
