import { createStyledElement } from '@/platform/browser/systemSheet';

export type DialogButton = { text: string; onPress?: () => void };

const styles = {
  dialog:
    'box-sizing:border-box; width:min(300px, calc(100vw - 48px)); padding:20px 16px 8px;' +
    'border:0; border-radius:20px; color:#1A1B1D; font:15px/1.4 system-ui; text-align:center;' +
    'box-shadow:0 16px 48px rgba(41, 28, 102, 0.28); overflow-wrap:anywhere',
  title: 'margin:0; font-size:17px; font-weight:600',
  message: 'margin:6px 0 0; color:#44474A; white-space:pre-line',
  buttons: 'display:flex; flex-wrap:wrap; gap:4px; margin-top:12px',
  button:
    'flex:1 1 120px; min-height:44px; border:0; border-radius:12px; background:none;' +
    'color:#543CDD; font:600 16px system-ui; cursor:pointer',
};

/** Simulates a phone's native dialogs. */
export function showDialog(title: string, message: string, buttons: readonly DialogButton[]) {
  const dialog = createStyledElement('dialog', styles.dialog);
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  dialog.append(createStyledElement('h2', styles.title, title));
  if (message) dialog.append(createStyledElement('p', styles.message, message));

  const row = createStyledElement('div', styles.buttons);
  for (const { text, onPress } of buttons) {
    const button = createStyledElement('button', styles.button, text);
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    row.append(button);
  }
  dialog.append(row);
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
}
