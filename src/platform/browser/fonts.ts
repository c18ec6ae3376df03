import { fonts } from '@/assets/fonts';

/** The fonts of the welcome screen, which load before anything is rendered. */
const firstFonts = [
  'BricolageGrotesque-Medium',
  'BricolageGrotesque-SemiBold',
  'BricolageGrotesque-Bold',
  'Inter-Regular',
];

/** Declares the fonts. The browser loads each one when a text first uses it. */
export function registerFonts() {
  const style = document.createElement('style');
  style.textContent = Object.entries(fonts)
    .map(([name, file]) => `@font-face{font-family:"${name}";src:url("${file}");font-display:swap}`)
    .join('');
  document.head.append(style);
  for (const name of firstFonts) void document.fonts.load(`1em "${name}"`);
}
