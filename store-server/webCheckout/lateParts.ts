import { Html } from './html';

/**
 * The script that adds some of a page when the rest already stands, as on a real store, and does what its buttons say.
 */
export const lateParts = new Html(`<script>
{
  const find = (selector) => document.querySelector(selector);
  addEventListener('load', () =>
    setTimeout(() => {
      for (const late of document.querySelectorAll('template')) late.replaceWith(late.content);
      const edit = find('#edit-profile-data');
      const form = find('.email');
      if (edit) {
        edit.ariaLabel = 'Editar tus datos';
        edit.onclick = () =>
          form ? (form.hidden = !form.hidden) : (top.location.href = '/my-account/customer');
      }
    }, 300),
  );

  const where = find('#where');
  const addresses = '/geo/address';
  if (where) {
    where.onclick = () =>
      window.ReactNativeWebView
        ? ReactNativeWebView.postMessage(addresses)
        : (top.location.href = addresses);
  }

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
