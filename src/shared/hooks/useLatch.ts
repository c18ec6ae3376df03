import { useState } from 'react';

/** Whether `condition` has been true since `isReset` was last true. */
export function useLatch(condition: boolean, isReset: boolean) {
  const [wasTrue, setWasTrue] = useState(false);
  const isTrue = !isReset && (wasTrue || condition);
  if (isTrue !== wasTrue) setWasTrue(isTrue);
  return isTrue;
}
