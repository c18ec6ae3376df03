const drawing = (shapes: string) =>
  `<svg width="72" height="72" viewBox="0 0 72 72" fill="none" xmlns="http://www.w3.org/2000/svg">${shapes}</svg>`;

const outline = 'stroke="#333333" stroke-width="1.5" stroke-linejoin="round"';
const darkRed = 'stroke="#600A0A" stroke-width="1.5" stroke-linejoin="round"';

/** The illustrations of `InfoBanner`, each an SVG document. */
export const IllustrationType = {
  gift: drawing(
    `<rect x="14" y="33" width="44" height="28" rx="4" fill="#FFFFFF"/>
<path d="M44 33H58V57C58 59.2 56.2 61 54 61H44V33Z" fill="#E5E5E5"/>
<rect x="14" y="33" width="44" height="28" rx="4" ${outline}/>
<path d="M31 36H41V61H31V36Z" fill="#E84545" ${outline}/>
<path d="M36 25C28 25 21 21.500 21 16C21 12.500 23.800 10 27 10C33 10 36 18 36 25Z" fill="#E84545" ${outline}/>
<path d="M36 25C44 25 51 21.500 51 16C51 12.500 48.200 10 45 10C39 10 36 18 36 25Z" fill="#E84545" ${outline}/>
<rect x="10" y="25" width="52" height="12" rx="3" fill="#FFFFFF" ${outline}/>
<path d="M31 25H41V37H31V25Z" fill="#E84545" ${outline}/>`,
  ),
  card: drawing(
    `<clipPath id="frame"><path d="M0 0H72V72H0z"/></clipPath><g clip-path="url(#frame)">
<rect x="18" y="14" width="46" height="30" rx="5" transform="rotate(10 41 29)" fill="#CCCCCC" ${outline}/>
<rect x="8" y="25" width="52" height="34" rx="5" fill="#E84545" ${outline}/>
<path d="M8 32H60V38H8z" fill="#333333"/>
<rect x="14" y="44" width="10" height="8" rx="2" fill="#FFFFFF"/>
<circle cx="47" cy="49" r="5" fill="#FFFFFF"/><circle cx="52" cy="49" r="5" fill="#E5E5E5"/></g>`,
  ),
  house: drawing(
    `<path d="M47 13H54V27H47z" fill="#FFB2AB" ${darkRed}/>
<path d="M16 33L36 17L56 33V57C56 59.200 54.200 61 52 61H20C17.800 61 16 59.200 16 57V33Z" fill="#FFD7D3" ${darkRed}/>
<path d="M33.500 12.500C35 11.300 37 11.300 38.500 12.500L62.500 32L58 37.500L36 19.700L14 37.500L9.500 32L33.500 12.500Z" fill="#E84545" ${darkRed}/>
<path d="M30 61V49C30 45.700 32.700 43 36 43C39.300 43 42 45.700 42 49V61H30Z" fill="#E84545" ${darkRed}/>
<circle cx="36" cy="33" r="4.500" fill="#FFFFFF" ${darkRed}/><circle cx="39" cy="53" r="1.200" fill="#FFFFFF"/>`,
  ),
  comment: drawing(
    `<path d="M36 11H53C59 11 63 15 63 21V25C63 31 59 35 53 35V41L46 35H36C30 35 26 31 26 25V21C26 15 30 11 36 11Z" fill="#E84545" ${outline}/>
<path d="M19 27H39C45 27 49 31 49 37V42C49 48 45 52 39 52H27L18 60V52C12.500 51.500 9 47.500 9 42V37C9 31 13 27 19 27Z" fill="#FFFFFF" ${outline}/>
<path d="M44 30.500C47.200 32 49 34.500 49 37V42C49 48 45 52 39 52H27L25.500 53.300C38 52 44 44 44 30.500Z" fill="#CCCCCC" opacity=".6"/>
<circle cx="20" cy="40" r="2.500" fill="#333333"/><circle cx="29" cy="40" r="2.500" fill="#333333"/><circle cx="38" cy="40" r="2.500" fill="#333333"/>`,
  ),
  validation: drawing(
    `<rect x="14" y="13" width="38" height="48" rx="5" fill="#333333"/>
<rect x="19" y="19" width="28" height="37" rx="2" fill="#FFFFFF"/>
<rect x="25" y="9" width="16" height="9" rx="3" fill="#333333" stroke="#FFFFFF" stroke-width="1.500"/>
<path d="M24 28H42M24 35H42M24 42H33" stroke="#333333" stroke-width="2.500" stroke-linecap="round"/>
<circle cx="50" cy="50" r="11" fill="#E84545" stroke="#FFFFFF" stroke-width="2"/>
<path d="M45 50.500L48.700 54L55 46.500" stroke="#FFFFFF" stroke-width="2.500" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
} as const;
export type IllustrationType = (typeof IllustrationType)[keyof typeof IllustrationType];
