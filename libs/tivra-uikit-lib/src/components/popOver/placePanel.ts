export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Placement {
  anchor: Box;
  /** The panel's own size. */
  panel: { width: number; height: number };
  /** What the panel may cover: the screen less its insets. */
  area: Box;
  verticalOffset: number;
  horizontalOffset: number;
}

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

/**
 * Below the anchor, or above it where the room below is too small. The panel keeps to the edge of
 * the anchor that is nearer to the screen's, moved outwards by the horizontal offset.
 */
export function placePanel({ anchor, panel, area, verticalOffset, horizontalOffset }: Placement) {
  const isRight = anchor.x + anchor.width / 2 > area.x + area.width / 2;
  const left = isRight
    ? anchor.x + anchor.width - panel.width + horizontalOffset
    : anchor.x - horizontalOffset;

  const below = anchor.y + anchor.height + verticalOffset;
  const above = anchor.y - verticalOffset - panel.height;
  const isRoomBelow = below + panel.height <= area.y + area.height;

  return {
    left: clamp(left, area.x, area.x + area.width - panel.width),
    top: clamp(
      isRoomBelow || above < area.y ? below : above,
      area.y,
      area.y + area.height - panel.height,
    ),
  };
}
