/** Phones do this by themselves. */
export function pressOnSpace(_onPress: () => void) {
  return {};
}
