/*
 * Runs judgeRefresh over a table of answers, each beside the outcome it must give: the new pair, a
 * refusal that ends the sign-in, or no decision.
 */
import { judgeRefresh } from './judgeRefresh';

const message = 'Token refrescado exitosamente.';
const pair = { accessToken: 'a2', refreshToken: 'r2' };

// A known refusal counts even when marked unavailable. 'Token revocado.' and `{}` are refused for
// another reason: they are decided answers without the success message.
test.each([
  [{ message, ...pair }, pair],
  [{ error: 'Error interno del servidor: invalid signature' }, 'refused'],
  [
    { error: 'Error interno del servidor: jwt malformed', refused: true, unavailable: true },
    'refused',
  ],
  [{ error: 'Token inválido.', refused: true }, 'refused'],
  [{ error: 'Token revocado.', refused: true }, 'refused'],
  [{}, 'refused'],
  [undefined, 'undecided'],
  [null, 'undecided'],
  [{ message: 'Service Unavailable', refused: true, unavailable: true }, 'undecided'],
  [{ message }, 'undecided'],
])('the answer %j to a refresh means %j', (answer, outcome) => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(judgeRefresh(answer)).toEqual(outcome);
});
