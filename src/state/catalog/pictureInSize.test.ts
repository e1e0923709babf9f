import { pictureInSize } from './pictureInSize';

const ids = 'https://tienda.example/arquivos/ids';

test.each([
  ['the upload', `${ids}/155489/arroz.jpg`, `${ids}/155489-450-450/arroz.jpg`],
  ['another size', `${ids}/155489-55-55/arroz.jpg`, `${ids}/155489-450-450/arroz.jpg`],
  ['a version', `${ids}/155489/arroz.jpg?v=637`, `${ids}/155489-450-450/arroz.jpg?v=637`],
  ['no picture of a product', 'https://tienda.example/arquivos/logo.svg', undefined],
  ['no name', `${ids}/155489`, undefined],
  ['a picture of somebody else', `https://otra.example/a.png?of=${ids}/1/a.jpg`, undefined],
  ['nothing', '', undefined],
])('an address with %s', (_, address, sized = address) => {
  expect(pictureInSize(address, 450)).toBe(sized);
});
