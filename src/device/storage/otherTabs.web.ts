import type { onChangeElsewhere as onPhone } from './otherTabs';

export const onChangeElsewhere: typeof onPhone = (key, listener) =>
  window.addEventListener('storage', (event) => {
    if (event.key === key) listener(event.newValue);
  });
