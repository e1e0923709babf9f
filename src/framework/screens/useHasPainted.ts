import { startTransition, useEffect, useState } from 'react';

/**
 * False until a screen has been seen for the first time. What has its place kept, or stands below all that is seen at
 * first, can wait that long: a tap shows its screen the sooner.
 */
export function useHasPainted(): boolean {
  const [hasPainted, setHasPainted] = useState(false);
  useEffect(() => {
    let task: ReturnType<typeof setTimeout>;
    // A frame is painted between its callbacks and the next task.
    const frame = requestAnimationFrame(() => {
      task = setTimeout(() => startTransition(() => setHasPainted(true)));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(task);
    };
  }, []);
  return hasPainted;
}
