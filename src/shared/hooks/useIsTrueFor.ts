import { useEffect, useState } from 'react';

/** Whether `isSo` has been true for this many milliseconds without a break. */
export function useIsTrueFor(isSo: boolean, time: number) {
  const [hasLasted, setHasLasted] = useState(false);

  useEffect(() => {
    if (!isSo) return;
    const timer = setTimeout(() => setHasLasted(true), time);
    return () => {
      clearTimeout(timer);
      setHasLasted(false);
    };
  }, [isSo, time]);

  return isSo && hasLasted;
}
