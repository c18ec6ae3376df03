import { useTheme } from '@tivra-uikit';

export type TileTone = 'Blue' | 'Mint' | 'Orange' | 'Pink';

const content = /^<svg[^>]*>(.*)<\/svg>$/s;

/**
 * Puts an icon on a tinted tile, with a thinner stroke to suit its size. The tints make rows easier
 * to tell apart.
 */
export function useTileIcon() {
  const { colors } = useTheme();
  return (icon: string, tone: TileTone): string => {
    const foreground = colors[`decorative${tone}ForegroundDefault`];
    const shapes = (content.exec(icon)?.[1] ?? '').replaceAll('currentColor', foreground);
    return (
      '<svg width="36" height="36" viewBox="0 0 36 36" fill="none">' +
      `<rect width="36" height="36" rx="11" fill="${colors[`decorative${tone}BackgroundLow`]}"/>` +
      `<g transform="translate(7.2 7.2) scale(.9)" stroke="${foreground}" stroke-width="1.9" ` +
      `stroke-linecap="round" stroke-linejoin="round">${shapes}</g></svg>`
    );
  };
}
