import { Html } from './html';

/**
 * The script that adds some of a page when the rest already stands, as on a real store, and does what its buttons say.
 */
export const lateParts = new Html(`<script>
{
  const find = (selector) => document.querySelector(selector);
  /** Within the app's own page a screen of the app opens; any other browser starts the app there. */
  const openApp = (path) =>
    window.ReactNativeWebView
      ? ReactNativeWebView.postMessage(path)
      : (top.location.href = path);
  addEventListener('load', () =>
    setTimeout(() => {
      for (const late of document.querySelectorAll('template')) late.replaceWith(late.content);
      const edit = find('#edit-profile-data');
      const form = find('.email');
      if (edit) {
        edit.ariaLabel = 'Editar tus datos';
        edit.onclick = () =>
          form ? (form.hidden = !form.hidden) : openApp('/my-account/customer');
      }
    }, 300),
  );

  const where = find('#where');
  if (where) where.onclick = () => openApp('/geo/address');

  const popper = find('.vtex-omnishipping-1-x-datePopper');
  document.onclick = ({ target, clientY }) => {
    popper.hidden = target.id !== 'when' || !popper.hidden;
    popper.style.setProperty('--yClickPosition', clientY + 'px');
  };

  const pay = find('.pay');
  if (pay) {
    const card = find('fieldset');
    const choose = () => {
      card.disabled = card.hidden = pay.elements.method.value !== 'card';
    };
    pay.onchange = choose;
    const button = pay.querySelector('.action');
    const label = button.textContent;
    pay.onsubmit = () => {
      // A disabled button would still let a second press through until the browser draws.
      if (button.disabled) return false;
      button.disabled = true;
      button.textContent = 'Un momento…';
    };
    addEventListener('pageshow', ({ persisted }) => {
      choose();
      if (!persisted) return;
      button.disabled = false;
      button.textContent = label;
    });
  }
}
</script>`);
