/** Corners that are square where a field joins its neighbour. */
export function corners(radius: number, square?: 'top' | 'bottom') {
  const top = square === 'top' ? 0 : radius;
  const bottom = square === 'bottom' ? 0 : radius;
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
}
