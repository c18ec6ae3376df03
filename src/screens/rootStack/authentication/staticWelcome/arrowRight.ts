export const arrowRight =
  '<svg width="20" height="20" viewBox="0 0 20 20" fill="none"><path d="M3.5 10h13M11 4.5l5.5 5.5-5.5 5.5" stroke="#343638" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>';
