import { settings } from '../settings';
import { pageOfPdf } from '.';

let mockSystem: string;
jest.mock('../platform', () => ({
  get systemName() {
    return mockSystem;
  },
}));

const viewer = 'https://viewer.example';
const pdf = 'https://norvanta.example/ganadores.pdf?mes=5&ver=1#2';
const encoded = 'https%3A%2F%2Fnorvanta.example%2Fganadores.pdf%3Fmes%3D5%26ver%3D1%232';

test.each([
  ['ios', viewer, pdf],
  ['android', viewer, `${viewer}/gview?embedded=true&url=${encoded}`],
  ['android', undefined, undefined],
])('on %s with the viewer %s a PDF is seen on %s', (system, origin, page) => {
  mockSystem = system;
  settings.NORVANTA_DOCUMENT_VIEWER = origin;
  expect(pageOfPdf(pdf)).toBe(page);
});
