import type { onChangeElsewhere as onPhone } from './otherTabs';

export const hasOtherTabs = true;

export const onChangeElsewhere: typeof onPhone = (key, listener) =>
  window.addEventListener('storage', (event) => {
    if (event.key === key) listener(event.newValue);
  });
