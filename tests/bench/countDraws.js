/** Counts what React draws in a page, by the hook that React has for developer tools. */
const didWork = 1;
window.drawn = { first: 0, again: 0 };

function visit(fiber) {
  // These children are the same as at the last draw, so none of them was drawn again.
  if (fiber.alternate?.child === fiber.child) return;
  for (let child = fiber.child; child; child = child.sibling) {
    if (child.flags & didWork && typeof child.type !== 'string') {
      window.drawn[child.alternate ? 'again' : 'first']++;
      if (child.alternate) window.drawn.places?.push(placeOf(child));
    }
    visit(child);
  }
}

/** The element around a component. */
function placeOf(fiber) {
  const { return: parent } = fiber;
  return !parent || parent.stateNode instanceof Element ? parent?.stateNode : placeOf(parent);
}

window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberUnmount() {},
  onPostCommitFiberRoot() {},
  onCommitFiberRoot: (_, root) => visit(root.current),
};
