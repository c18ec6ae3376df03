/** For a toggle button: browsers call it pressed, native screen readers selected. */
export const pressedProps = (isOn?: boolean) => ({
  'aria-pressed': isOn,
  accessibilityState: { selected: isOn },
});
