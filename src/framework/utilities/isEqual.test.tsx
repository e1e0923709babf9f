import { Text } from 'react-native';

import { isEqual } from './isEqual';

const press = () => {};

test.each([
  [
    { style: [{ flex: 1 }, null], onPress: press },
    { onPress: press, style: [{ flex: 1 }, null] },
  ],
  [<Text key="a">Hola</Text>, <Text key="a">Hola</Text>],
  [NaN, NaN],
])('%j equals its like', (one, other) => expect(isEqual(one, other)).toBe(true));

test.each([
  [{ a: undefined }, { b: undefined }],
  [{ a: 1 }, { a: 1, b: 2 }],
  [[1, 2], [1]],
  [{}, []],
  [null, {}],
  [{ onPress: () => {} }, { onPress: () => {} }],
  [new Date(1), new Date(2)],
  [<Text key="a">Hola</Text>, <Text key="a">Adiós</Text>],
  [<Text key="a">Hola</Text>, <Text key="b">Hola</Text>],
])('%j differs from %j', (one, other) => expect(isEqual(one, other)).toBe(false));
