import { fonts } from '@/assets/fonts';

/** What the welcome screen is written in: on its way before anything is drawn. */
const firstFonts = [
  'BricolageGrotesque-Medium',
  'BricolageGrotesque-SemiBold',
  'BricolageGrotesque-Bold',
  'Inter-Regular',
];

/** Names the fonts to the browser, which fetches each one when a text asks for it. */
export function nameFonts() {
  const style = document.createElement('style');
  style.textContent = Object.entries(fonts)
    .map(([name, file]) => `@font-face{font-family:"${name}";src:url("${file}");font-display:swap}`)
    .join('');
  document.head.append(style);
  for (const name of firstFonts) void document.fonts.load(`1em "${name}"`);
}
