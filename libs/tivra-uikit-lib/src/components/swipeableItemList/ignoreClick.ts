/** Call it when a drag starts: suppresses the click that browsers send at its end. */
export function ignoreClick() {
  const stop = (event: Event) => event.stopPropagation();
  document.addEventListener('click', stop, { capture: true });
  const stopIgnoring = () =>
    setTimeout(() => document.removeEventListener('click', stop, { capture: true }));
  document.addEventListener('pointerup', stopIgnoring, { once: true });
}
