/**
 * The script that leaves the page of a video its player alone, that many points below the top. It posts "done" when
 * the player stands there.
 */
export const playerScript = (top: number) => `(${tidyPlayer})(${Math.round(top)});true;`;

// A text, since the app's own functions are bytecode in a release. The page draws itself bit by bit, and anew.
const tidyPlayer = `(top) => {
  const find = (selector) => document.querySelector(selector);
  const change = (element, name, value) =>
    element && element.style.setProperty(name, value, 'important');
  const remove = (element) => element && element.remove();

  const tidy = () => {
    remove(find('#header-bar'));
    remove(find('.watch-below-the-player'));
    change(find('#app'), 'background-color', 'white');
    const player = find('.player-cinematics') || find('#player-container-id');
    change(player, 'margin-top', top + 'px');
    change(player, 'position', 'relative');
    if (player && window.ReactNativeWebView) window.ReactNativeWebView.postMessage('done');
  };
  setTimeout(() => {
    tidy();
    let runs = 0;
    const timer = setInterval(() => {
      tidy();
      runs += 1;
      if (runs === 6) clearInterval(timer);
    }, 1000);
    new MutationObserver(tidy).observe(document, { childList: true, subtree: true });
  }, 2000);
}`;
