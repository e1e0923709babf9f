import { TextInput } from 'react-native';

import { VariantInput } from '../InputVariants/VariantInput';

import { FormFlow } from './FormFlow';

const { create } = jest.requireActual('react-test-renderer');

const field = (placeholder: string) => (
  <VariantInput field={{ placeholder, styles: {}, onChangeText() {} }} keyboardType="number-pad" />
);

// What an iPhone writes above its keys for numbers stays as it was when the field was drawn.
test('the last field of a form is drawn as the last one from the start', () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const screen = create(null);
  // What a press draws at once, without what React puts off.
  screen.unstable_flushSync(() =>
    screen.update(
      <FormFlow>
        {field('Documento')}
        {field('Celular')}
      </FormFlow>,
    ),
  );
  const keys = screen.root.findAllByType(TextInput).map(({ props }: any) => props.returnKeyType);
  expect(keys).toEqual(['next', 'go']);
});
