import { setTimeout as wait } from 'node:timers/promises';

/** Milliseconds between two keys. */
const KEY_INTERVAL = 20;
const KEYBOARD = { screenX: 0, screenY: 500, width: 390, height: 344 };

const isField = ({ name }) => name.endsWith('TextInput') || name.endsWith('TextInputView');

/**
 * A phone's text fields and keyboard. A field owns its text, and accepts the app's only once the
 * app has seen all keys. The caret then keeps its distance from the end.
 */
export function createTextFields({ isIphone, killApp, sendEvent, emit }) {
  const fields = new Map();
  let focused;
  let isKeyboardOpen = false;

  function replaceText(field, text) {
    field.caret = Math.max(0, field.caret + text.length - field.text.length);
    field.text = text;
  }

  function renderField(view) {
    const { tag, props } = view;
    const rendered = props.text ?? '';
    if (!fields.has(tag) && props.autoFocus) setImmediate(() => commands.focus(view));
    const field = fields.get(tag) ?? { text: rendered, caret: rendered.length, eventCount: 0 };
    if (field.rendered !== rendered && field.eventCount === props.mostRecentEventCount) {
      replaceText(field, rendered);
    }
    fields.set(tag, Object.assign(field, { rendered, seenCount: props.mostRecentEventCount }));
  }

  function setKeyboardOpen(isOpen) {
    if (isOpen === isKeyboardOpen) return;
    isKeyboardOpen = isOpen;
    for (const time of isIphone ? ['Will', 'Did'] : ['Did']) {
      emit(`keyboard${time}${isOpen ? 'Show' : 'Hide'}`, { endCoordinates: KEYBOARD });
    }
  }

  const commands = {
    focus(view) {
      if (focused) sendEvent(focused.handle, 'topBlur', {});
      focused = view;
      setKeyboardOpen(view.props.showSoftInputOnFocus !== false);
      sendEvent(view.handle, 'topFocus', {});
    },
    blur(view) {
      if (focused?.tag !== view.tag) return;
      focused = undefined;
      sendEvent(view.handle, 'topBlur', {});
      setKeyboardOpen(false);
    },
    setTextAndSelection({ tag }, count, text, start) {
      const field = fields.get(tag);
      if (count !== field.eventCount) return;
      if (typeof text === 'string') replaceText(field, text);
      if (start >= 0) field.caret = start;
    },
  };

  /** iOS hides the keyboard with its field; Android keeps it open, unless the app hides it. */
  function handleUnmount(field) {
    if (focused !== field) return;
    if (!isIphone) killApp('the keyboard stays open without its field');
    focused = undefined;
    setKeyboardOpen(false);
  }

  async function waitForFocus() {
    while (!focused) await wait(KEY_INTERVAL);
  }

  return {
    /** A field covered by another screen loses focus. */
    render(views, { isCovered }) {
      if (isCovered && focused) setImmediate(commands.blur, focused);
      const isMounted = views.some(({ tag }) => tag === focused?.tag);
      if (focused && !isMounted) setImmediate(handleUnmount, focused);
      views.filter(isField).forEach(renderField);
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
        const after = field.text.slice(field.caret);
        field.text = before + (isBackspace ? '' : key) + after;
        field.caret = field.text.length - after.length;
        field.eventCount += 1;
        const selection = { start: field.caret, end: field.caret };
        sendEvent(focused.handle, 'topChange', {
          text: field.text,
          eventCount: field.eventCount,
          selection,
        });
        while (field.seenCount !== field.eventCount) await wait(KEY_INTERVAL);
        await wait(KEY_INTERVAL);
      }
    },
    /** The return key, which moves on to the next field or submits the form. */
    async pressReturn() {
      await waitForFocus();
      const { props, handle } = focused;
      const isPad = /pad|numeric/.test(props.keyboardType);
      if (isIphone && isPad && !props.returnKeyType && !props.inputAccessoryViewButtonLabel) {
        throw new Error('This keyboard has no return key');
      }
      sendEvent(handle, 'topSubmitEditing', {});
      await wait(KEY_INTERVAL);
    },
  };
}
