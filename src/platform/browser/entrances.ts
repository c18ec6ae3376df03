/** A browser would play a part's entrance again whenever its screen comes back into view. */
export function playEntrancesOnce(): void {
  document.addEventListener('animationend', ({ target }) => {
    // A keyframe's last frame is held by the animation itself.
    if (target instanceof HTMLElement && target.style.animationFillMode !== 'forwards') {
      target.style.animationName = '';
    }
  });
}
