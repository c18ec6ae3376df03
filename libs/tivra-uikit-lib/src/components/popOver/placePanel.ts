export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Placement {
  anchor: Box;
  panel: { width: number; height: number };
  /** The available area: the screen without its insets. */
  area: Box;
  verticalOffset: number;
  horizontalOffset: number;
}

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

/**
 * Places the panel below its anchor, or above it if there is no room below. It is aligned with the
 * anchor's edge that is closer to the screen's, and shifted outwards by the horizontal offset.
 */
export function placePanel({ anchor, panel, area, verticalOffset, horizontalOffset }: Placement) {
  const isAnchorOnRight = anchor.x + anchor.width / 2 > area.x + area.width / 2;
  const left = isAnchorOnRight
    ? anchor.x + anchor.width - panel.width + horizontalOffset
    : anchor.x - horizontalOffset;

  const below = anchor.y + anchor.height + verticalOffset;
  const above = anchor.y - verticalOffset - panel.height;
  const hasRoomBelow = below + panel.height <= area.y + area.height;

  return {
    left: clamp(left, area.x, area.x + area.width - panel.width),
    top: clamp(
      hasRoomBelow || above < area.y ? below : above,
      area.y,
      area.y + area.height - panel.height,
    ),
  };
}
