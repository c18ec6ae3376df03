/** A checklist. */
export const requestsIcon =
  '<svg width="40" height="40" viewBox="0 0 40 40" fill="none" stroke="#1A1B1D" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><path d="M25 8H12a3 3 0 0 0-3 3v18a3 3 0 0 0 3 3h16a3 3 0 0 0 3-3V14z"/><path d="M25 8v6h6"/><path d="M14 20l1.800 1.800 3.200-3.600M14 27l1.800 1.800 3.200-3.600"/><path d="M22.500 20.500H26M22.500 27.500H26"/></svg>';
