/** While a drag goes on: at its end a browser clicks on what lay under the pointer as it began. */
export function ignoreClick() {
  const stop = (event: Event) => event.stopPropagation();
  document.addEventListener('click', stop, { capture: true });
  const listenAgain = () =>
    setTimeout(() => document.removeEventListener('click', stop, { capture: true }));
  document.addEventListener('pointerup', listenAgain, { once: true });
}
