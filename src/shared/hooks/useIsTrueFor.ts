import { useEffect, useState } from 'react';

/** Whether `condition` has been true for this many milliseconds without a break. */
export function useIsTrueFor(condition: boolean, time: number) {
  const [hasLasted, setHasLasted] = useState(false);

  useEffect(() => {
    if (!condition) return;
    const timer = setTimeout(() => setHasLasted(true), time);
    return () => {
      clearTimeout(timer);
      setHasLasted(false);
    };
  }, [condition, time]);

  return condition && hasLasted;
}
