import type { onChangeElsewhere as onPhone } from './otherTabs';

export const hasOtherTabs = true;

export const onChangeElsewhere: typeof onPhone = (key, listener) =>
  window.addEventListener('storage', (event) => {
    // The event's own value can be an older one: tabs that take it over go on swapping two values for ever.
    if (event.key === key) listener(localStorage.getItem(key));
  });
