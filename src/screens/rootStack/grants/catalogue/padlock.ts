export const padlock =
  '<svg width="14" height="14" viewBox="0 0 15 14" fill="none"><path d="M4.500 6V4a3 3 0 0 1 6 0v2" stroke="#666666" stroke-width="1.400"/><rect x="2.800" y="5.800" width="9.400" height="7" rx="1.600" fill="#666666"/></svg>';
