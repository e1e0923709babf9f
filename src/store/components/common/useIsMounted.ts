import { type RefObject, useEffect, useRef } from 'react';

/** Whether the component is still there: an answer can come long after whoever asked has left. */
export function useIsMounted(): RefObject<boolean> {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);
  return isMounted;
}
