import { createStyledElement, showSystemSheet } from '@/platform/browser/systemSheet';
import type { ComposeMail } from '@/platform/mailComposer.types';

const styles = {
  page: 'box-sizing:border-box; display:flex; flex-direction:column; height:100%; padding:0 16px 16px',
  bar: 'display:flex; justify-content:space-between; align-items:center; height:52px',
  button:
    'height:44px; padding:0; border:0; background:none; color:#543CDD; font:inherit;' +
    'font-weight:600; cursor:pointer',
  row: 'display:flex; gap:8px; padding:12px 0; border-bottom:1px solid #E7E8EA; color:#6A7075',
  field: 'flex:1; min-width:0; padding:0; border:0; outline:0; color:#1A1B1D; font:inherit',
  body: 'flex:1; padding:12px 0; border:0; outline:0; resize:none; color:#1A1B1D; font:inherit',
};

function createRow(name: string, value: string) {
  const row = createStyledElement('label', styles.row, `${name}:`);
  const field = createStyledElement('input', styles.field);
  field.value = value;
  row.append(field);
  return row;
}

/** Simulates the phone's mail app: the message can be edited, but is never sent. */
export const composeMail: ComposeMail = ({ recipients, subject, body = '' }) =>
  showSystemSheet('New message', (close) => {
    const buttons = ['Cancel', 'Send'].map((text) => {
      const button = createStyledElement('button', styles.button, text);
      button.onclick = close;
      return button;
    });
    const bar = createStyledElement('div', styles.bar);
    bar.append(...buttons);

    const message = createStyledElement('textarea', styles.body);
    message.ariaLabel = 'Message';
    message.value = body;

    const page = createStyledElement('div', styles.page);
    page.append(
      bar,
      createRow('To', recipients.join(', ')),
      createRow('Subject', subject),
      message,
    );
    return [page];
  });
