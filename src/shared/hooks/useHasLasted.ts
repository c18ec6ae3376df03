import { useEffect, useState } from 'react';

/** Whether something has been so for this many milliseconds. */
export function useHasLasted(isSo: boolean, time: number) {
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
