const SHEET =
  'box-sizing:border-box; width:100vw; max-width:none; height:calc(100dvh - 28px);' +
  'max-height:none; margin:28px 0 0; padding:0; border:0; border-radius:16px 16px 0 0;' +
  'overflow:hidden; background:#FFFFFF; color:#1A1B1D; font:16px/1.4 system-ui';

/** An element of the phone's own surfaces, which the app's kits know nothing of. */
export function createPart<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: string,
  text = '',
): HTMLElementTagNameMap[Tag] {
  const part = document.createElement(tag);
  part.style.cssText = style;
  part.textContent = text;
  return part;
}

/** Plays another app that the phone shows over this one; settles when it is closed. */
export function showSheet(label: string, fill: (close: () => void) => HTMLElement[]) {
  const sheet = createPart('dialog', SHEET);
  sheet.ariaLabel = label;
  sheet.append(...fill(() => sheet.close()));
  document.body.append(sheet);
  sheet.showModal();
  return new Promise<void>((resolve) => {
    sheet.onclose = () => {
      sheet.remove();
      resolve();
    };
  });
}
