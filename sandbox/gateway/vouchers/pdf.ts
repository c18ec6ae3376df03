/**
 * A line of text on the A5 page, which is 420 by 595 points; `y` is measured from its bottom edge.
 * Font F2 is bold.
 */
export const text = (size: number, y: number, value: string, font: 'F1' | 'F2' = 'F1') =>
  `BT /${font} ${size} Tf 40 ${y} Td (${escapeText(value)}) Tj ET`;

const escapeText = (value: string) =>
  value
    .replace(/[\\()]/g, '\\$&')
    .replace(/’/g, "'")
    .replace(/€/g, '\x80');

/** Creates a PDF from the drawing operators of its only page. */
export function writePdf(page: string): Buffer {
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 420 595] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const end = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}
