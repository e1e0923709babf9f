interface Place {
  left: number;
  top: number;
}

/**
 * Firefox forgets how far something was scrolled when it is hidden and another element is put before it meanwhile.
 * Other browsers keep the place.
 */
export function keepScrollPlaces(): void {
  if (!/ Firefox\//.test(navigator.userAgent)) return;
  const places = new Map<Element, Place>();
  const hidden = new Set<Element>();

  // Hears of what shows again before it is painted.
  const sizes = new ResizeObserver((changes) => {
    for (const { target } of changes) {
      if (!isShown(target)) hidden.add(target);
      else if (hidden.delete(target)) takeAgain(target, places.get(target)!);
    }
    for (const element of places.keys()) {
      if (element.isConnected) continue;
      sizes.unobserve(element);
      places.delete(element);
      hidden.delete(element);
    }
  });

  const note = ({ target }: Event) => {
    // The last event of a scroll can come when all is hidden already, and the place reads as the top.
    if (!(target instanceof Element) || !isShown(target)) return;
    if (!places.has(target)) sizes.observe(target);
    places.set(target, { left: target.scrollLeft, top: target.scrollTop });
  };
  document.addEventListener('scroll', note, { capture: true, passive: true });
}

const isShown = (element: Element) => element.clientHeight > 0;

/** Leaves alone what the browser or the app has scrolled since. */
function takeAgain(element: Element, place: Place): void {
  if (element.scrollLeft === 0 && element.scrollTop === 0) {
    element.scroll({ ...place, behavior: 'instant' });
  }
}
