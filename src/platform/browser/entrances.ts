/** Browsers would replay an entrance animation whenever its screen becomes visible again. */
export function playEnteringAnimationsOnce(): void {
  document.addEventListener('animationend', ({ target }) => {
    // With `forwards`, the animation itself holds the final frame, so it has to stay.
    if (target instanceof HTMLElement && target.style.animationFillMode !== 'forwards') {
      target.style.animationName = '';
    }
  });
}
