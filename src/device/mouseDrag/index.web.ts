/** A mouse that has moved less than this has clicked. */
const leastWay = 6;
/** About what a browser takes to scroll by one banner. */
const settlingTime = 400;

/** A mouse without a wheel for it couldn't scroll sideways: it pulls strips as a finger does. */
export function letMouseDragStrips(): void {
  document.addEventListener('pointerdown', (event) => {
    const strip = event.pointerType === 'mouse' && event.button === 0 && stripAround(event.target);
    if (strip) drag(strip, event.clientX);
  });
}

function stripAround(target: EventTarget | null): HTMLElement | undefined {
  for (let node = target as HTMLElement | null; node; node = node.parentElement) {
    const isStrip =
      node.scrollWidth > node.clientWidth && /auto|scroll/.test(getComputedStyle(node).overflowX);
    if (isStrip) return node;
  }
  return undefined;
}

function drag(strip: HTMLElement, from: number): void {
  const before = strip.scrollLeft;
  const ended = new AbortController();
  const { signal } = ended;
  let way = 0;

  const keep = (event: Event) => event.preventDefault();
  document.addEventListener('dragstart', keep, { signal });
  document.addEventListener('selectstart', keep, { signal });
  document.addEventListener(
    'pointermove',
    ({ clientX }) => {
      if (way === 0 && Math.abs(clientX - from) < leastWay) return;
      way = from - clientX;
      strip.style.scrollSnapType = 'none';
      strip.scrollLeft = before + way;
    },
    { signal },
  );
  const end = () => {
    ended.abort();
    if (way !== 0) settle(strip, way > 0);
  };
  document.addEventListener('pointerup', end, { signal });
  document.addEventListener('pointercancel', end, { signal });
}

/** Ends where a finger's pull would, and keeps the click that follows from whatever lies there. */
function settle(strip: HTMLElement, isForward: boolean): void {
  const swallow = (event: Event) => event.stopPropagation();
  strip.addEventListener('click', swallow, { capture: true });
  setTimeout(() => strip.removeEventListener('click', swallow, { capture: true }));

  const places = [...(strip.firstElementChild?.children ?? [])]
    .filter((child) => getComputedStyle(child).scrollSnapAlign !== 'none')
    .map((child) => (child as HTMLElement).offsetLeft);
  const next = isForward
    ? places.find((place) => place >= strip.scrollLeft)
    : places.findLast((place) => place <= strip.scrollLeft);
  // Not `scrollTo`: the toolkit puts a function of its own there.
  if (next !== undefined) strip.scroll({ left: next, behavior: 'smooth' });
  setTimeout(() => strip.style.removeProperty('scroll-snap-type'), settlingTime);
}
