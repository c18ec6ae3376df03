/** For a button that is on or off: browsers call it pressed, phones selected. */
export const pressedProps = (isOn?: boolean) => ({
  'aria-pressed': isOn,
  accessibilityState: { selected: isOn },
});
