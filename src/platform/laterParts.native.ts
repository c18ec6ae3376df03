/** A phone's app brings everything with it. */
export const fetchLaterParts = () => undefined;
