/** Does something as soon as the next frame has been seen. What it gives calls that off. */
export function afterFrame(act: () => void): () => void {
  let task: ReturnType<typeof setTimeout>;
  // A frame is painted between its callbacks and the next task.
  const frame = requestAnimationFrame(() => (task = setTimeout(act)));
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(task);
  };
}
