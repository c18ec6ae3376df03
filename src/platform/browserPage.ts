import type { BrowserColors } from '@/platform/links.types';
import { system } from '@/platform/system';

const look = {
  sheet:
    'box-sizing:border-box; width:100vw; max-width:none; height:calc(100dvh - 28px);' +
    'max-height:none; margin:28px 0 0; padding:0; border:0; border-radius:16px 16px 0 0;' +
    'overflow:hidden; background:#FFFFFF',
  bar: 'display:grid; grid-template-columns:64px 1fr 64px; align-items:center; height:52px',
  control:
    'height:52px; border:0; background:none; color:inherit; font:600 16px system-ui;' +
    'text-align:center; line-height:52px; text-decoration:none; cursor:pointer',
  host: 'overflow:hidden; text-overflow:ellipsis; text-align:center; font:15px system-ui',
  page: 'display:block; width:100%; height:calc(100% - 52px); border:0',
};

/** Plays the browser that a phone shows over an app. */
export function showPage(url: string, { bar, controls }: BrowserColors): Promise<void> {
  const { protocol, host } = new URL(url);
  if (protocol !== 'https:' && protocol !== 'http:') {
    throw new Error(`The browser cannot open "${url}"`);
  }

  const sheet = document.createElement('dialog');
  sheet.style.cssText = look.sheet;
  sheet.ariaLabel = host;

  const toolbar = document.createElement('div');
  toolbar.style.cssText = `${look.bar}; background:${bar}; color:${controls}`;

  const done = document.createElement('button');
  done.style.cssText = look.control;
  done.textContent = system.os === 'ios' ? 'Done' : '✕';
  done.ariaLabel = 'Done';
  done.onclick = () => sheet.close();

  const title = document.createElement('span');
  title.style.cssText = look.host;
  title.textContent = host;

  // Some sites refuse to be shown inside another page.
  const ownTab = document.createElement('a');
  ownTab.style.cssText = look.control;
  ownTab.textContent = '↗';
  ownTab.ariaLabel = 'Open in a tab';
  ownTab.target = '_blank';
  ownTab.rel = 'noopener';
  ownTab.href = url;

  const page = document.createElement('iframe');
  page.style.cssText = look.page;
  page.title = host;
  page.src = url;

  toolbar.append(done, title, ownTab);
  sheet.append(toolbar, page);
  document.body.append(sheet);
  sheet.showModal();
  return new Promise((resolve) => {
    sheet.onclose = () => {
      sheet.remove();
      resolve();
    };
  });
}
