const SHEET =
  'box-sizing:border-box; width:100vw; max-width:none; height:calc(100dvh - 28px);' +
  'max-height:none; margin:28px 0 0; padding:0; border:0; border-radius:16px 16px 0 0;' +
  'overflow:hidden; background:#FFFFFF; color:#1A1B1D; font:16px/1.4 system-ui';

/** Creates an element of the simulated system, which doesn't use the app's component kits. */
export function createStyledElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: string,
  text = '',
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  element.style.cssText = style;
  element.textContent = text;
  return element;
}

/** Simulates another app on top of this one. Resolves when it is closed. */
export function showSystemSheet(
  label: string,
  createContent: (close: () => void) => HTMLElement[],
) {
  const sheet = createStyledElement('dialog', SHEET);
  sheet.ariaLabel = label;
  sheet.append(...createContent(() => sheet.close()));
  document.body.append(sheet);
  sheet.showModal();
  return new Promise<void>((resolve) => {
    sheet.onclose = () => {
      sheet.remove();
      resolve();
    };
  });
}
