import { NormalizeCustomerUpdate } from './NormalizeCustomerUpdate';

test('what an update leaves empty gets a placeholder', () => {
  expect(NormalizeCustomerUpdate({ firstName: 'Ana', document: '' })).toEqual([
    {
      firstName: 'Ana',
      lastName: 'Apellido',
      document: 'Documento',
      typeDocument: 'CC',
      homePhone: 'Telefóno',
    },
  ]);
});
