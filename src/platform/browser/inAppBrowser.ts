import { createStyledElement, showSystemSheet } from '@/platform/browser/systemSheet';
import type { BrowserColors } from '@/platform/links.types';
import { system } from '@/platform/system';

const styles = {
  bar: 'display:grid; grid-template-columns:64px 1fr 64px; align-items:center; height:52px',
  control:
    'height:52px; border:0; background:none; color:inherit; font:600 16px system-ui;' +
    'text-align:center; line-height:52px; text-decoration:none; cursor:pointer',
  host: 'overflow:hidden; text-overflow:ellipsis; text-align:center; font:15px system-ui',
  page: 'display:block; width:100%; height:calc(100% - 52px); border:0',
};

/** Some sites refuse to be shown in an iframe. */
function createTabLink(url: string): HTMLElement {
  const link = createStyledElement('a', styles.control, '↗');
  link.ariaLabel = 'Open in a tab';
  link.target = '_blank';
  link.rel = 'noopener';
  link.href = url;
  return link;
}

/** Simulates a phone's in-app browser. */
export function showInAppBrowser(url: string, { bar, controls }: BrowserColors): Promise<void> {
  const { protocol, host } = new URL(url);
  if (protocol !== 'https:' && protocol !== 'http:') {
    throw new Error(`The browser cannot open "${url}"`);
  }

  return showSystemSheet(host, (close) => {
    const doneButton = createStyledElement(
      'button',
      styles.control,
      system.os === 'ios' ? 'Done' : '✕',
    );
    doneButton.ariaLabel = 'Done';
    doneButton.onclick = close;

    const toolbar = createStyledElement(
      'div',
      `${styles.bar}; background:${bar}; color:${controls}`,
    );
    toolbar.append(doneButton, createStyledElement('span', styles.host, host), createTabLink(url));

    const page = createStyledElement('iframe', styles.page);
    page.title = host;
    page.src = url;
    return [toolbar, page];
  });
}
