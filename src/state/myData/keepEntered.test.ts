import { keepEntered } from './keepEntered';
import { emptyUserData } from './UserFormData';

test('what was entered stays, but for who the customer is where the programme has told that', () => {
  const loaded = { ...emptyUserData, firstName: 'Ana María', phone: '3001112233' };
  const entered = { firstName: 'Ana', secondLastName: 'Gil', phone: '3114445566' };
  expect(keepEntered(loaded, entered)).toEqual({ secondLastName: 'Gil', phone: '3114445566' });
});
