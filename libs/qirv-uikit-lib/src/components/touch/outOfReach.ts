/** For content that is there but not seen: screen readers and the keyboard pass it by. */
export const outOfReach = (isHidden: boolean) => ({
  'aria-hidden': isHidden,
  ref: (node: unknown) => {
    if (typeof HTMLElement === 'undefined' || !(node instanceof HTMLElement)) return;
    node.inert = isHidden;
  },
});
