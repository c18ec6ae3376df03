import { setTimeout as wait } from 'node:timers/promises';

/** Milliseconds between two keys. */
const PAUSE = 20;
const KEYBOARD = { screenX: 0, screenY: 500, width: 390, height: 344 };

const isField = ({ name }) => name.endsWith('TextInput') || name.endsWith('TextInputView');

/**
 * A phone's text fields and keyboard. A field owns its text, and accepts the app's only once the
 * app has seen all keys. The caret then keeps its distance from the end.
 */
export function createTextFields({ isIphone, endApp, tell, tellDevice }) {
  const fields = new Map();
  let focused;
  let isKeyboardOpen = false;

  function replace(field, text) {
    field.caret = Math.max(0, field.caret + text.length - field.text.length);
    field.text = text;
  }

  function draw(view) {
    const { tag, props } = view;
    const drawn = props.text ?? '';
    if (!fields.has(tag) && props.autoFocus) setImmediate(() => commands.focus(view));
    const field = fields.get(tag) ?? { text: drawn, caret: drawn.length, count: 0 };
    if (field.drawn !== drawn && field.count === props.mostRecentEventCount) replace(field, drawn);
    fields.set(tag, Object.assign(field, { drawn, heard: props.mostRecentEventCount }));
  }

  function moveKeyboard(isOpen) {
    if (isOpen === isKeyboardOpen) return;
    isKeyboardOpen = isOpen;
    for (const time of isIphone ? ['Will', 'Did'] : ['Did']) {
      tellDevice(`keyboard${time}${isOpen ? 'Show' : 'Hide'}`, { endCoordinates: KEYBOARD });
    }
  }

  const commands = {
    focus(view) {
      if (focused) tell(focused.handle, 'topBlur', {});
      focused = view;
      moveKeyboard(view.props.showSoftInputOnFocus !== false);
      tell(view.handle, 'topFocus', {});
    },
    blur(view) {
      if (focused?.tag !== view.tag) return;
      focused = undefined;
      tell(view.handle, 'topBlur', {});
      moveKeyboard(false);
    },
    setTextAndSelection({ tag }, count, text, start) {
      const field = fields.get(tag);
      if (count !== field.count) return;
      if (typeof text === 'string') replace(field, text);
      if (start >= 0) field.caret = start;
    },
  };

  /** iOS hides the keyboard with its field; Android keeps it open, unless the app hides it. */
  function lose(gone) {
    if (focused !== gone) return;
    if (!isIphone) endApp('the keyboard stays open without its field');
    focused = undefined;
    moveKeyboard(false);
  }

  async function waitForFocus() {
    while (!focused) await wait(PAUSE);
  }

  return {
    /** A field covered by another screen loses focus. */
    draw(views, { isCovered }) {
      if (isCovered && focused) setImmediate(commands.blur, focused);
      if (focused && !views.some(({ tag }) => tag === focused.tag)) setImmediate(lose, focused);
      views.filter(isField).forEach(draw);
    },
    // Commands are asynchronous: the app goes on before they run.
    dispatchCommand: (view, name, args) => setImmediate(() => commands[name]?.(view, ...args)),
    isKeyboardOpen: () => isKeyboardOpen,
    /** The focused field's text, with "|" for the caret. */
    read() {
      const { text, caret } = fields.get(focused.tag);
      return `${text.slice(0, caret)}|${text.slice(caret)}`;
    },
    moveCaret: (steps) => void (fields.get(focused.tag).caret += steps),
    /** "\b" is a backspace. */
    async type(keys) {
      await waitForFocus();
      for (const key of keys) {
        const field = fields.get(focused.tag);
        const isBackspace = key === '\b';
        const before = field.text.slice(0, field.caret - Number(isBackspace));
        const behind = field.text.slice(field.caret);
        field.text = before + (isBackspace ? '' : key) + behind;
        field.caret = field.text.length - behind.length;
        field.count += 1;
        const selection = { start: field.caret, end: field.caret };
        tell(focused.handle, 'topChange', { text: field.text, eventCount: field.count, selection });
        while (field.heard !== field.count) await wait(PAUSE);
        await wait(PAUSE);
      }
    },
    /** The return key, which moves on to the next field or submits the form. */
    async goOn() {
      await waitForFocus();
      const { props, handle } = focused;
      const isPad = /pad|numeric/.test(props.keyboardType);
      if (isIphone && isPad && !props.returnKeyType && !props.inputAccessoryViewButtonLabel) {
        throw new Error('This keyboard has no return key');
      }
      tell(handle, 'topSubmitEditing', {});
      await wait(PAUSE);
    },
  };
}
