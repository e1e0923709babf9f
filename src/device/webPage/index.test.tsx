import { fireEvent, render } from '@testing-library/react-native';

import { WebPage } from '.';

test('a page that has led on to another app has not loaded', () => {
  const onLoaded = jest.fn();
  const uri = 'https://banco.example/pse/7';
  const page = render(<WebPage uri={uri} title="Pago" onLoaded={onLoaded} />);
  const load = (url: string) => fireEvent(page.root, 'load', { nativeEvent: { url } });
  load('intent://pagar/7#Intent;scheme=banco;end');
  expect(onLoaded).not.toHaveBeenCalled();
  load(uri);
  // As banks' pages write them.
  load('about:blank');
  expect(onLoaded).toHaveBeenCalledTimes(2);
});
