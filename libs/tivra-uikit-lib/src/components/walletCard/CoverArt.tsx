/** Fills its box from the top left corner, at the art's own ratio. */
export function CoverArt({ markup }: { markup: string }) {
  return (
    <img
      alt=""
      draggable={false}
      src={`data:image/svg+xml,${encodeURIComponent(markup)}`}
      style={{
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        objectPosition: 'left top',
        pointerEvents: 'none',
      }}
    />
  );
}
