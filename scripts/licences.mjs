// `npm run licences`: writes the licence notices of the software in the app.
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { deflateRawSync } from 'node:zlib';

import { root, tool } from './setup.mjs';

const outputFile = join(root, 'src/screens/rootStack/account/about/disclaimer.ts');
const noticeNames = /^(licen[cs]e|copying|notice)/i;

/** The folders of all packages, and only those, whose code is in a phone's bundle. */
function findPackages() {
  const folder = mkdtempSync(join(tmpdir(), 'tivra-'));
  const options = ['--platform', 'android', '--source-maps', '--no-bytecode'];
  tool('expo', ['export', ...options, '--output-dir', folder], { quiet: true, env: { CI: '1' } });
  const map = readdirSync(folder, { recursive: true }).find((name) => name.endsWith('.js.map'));
  const { sections } = JSON.parse(readFileSync(join(folder, map), 'utf8'));
  rmSync(folder, { recursive: true });

  const sources = sections.flatMap((section) => section.map.sources);
  const folders = sources.map(
    (source) => /(node_modules\/.*)?node_modules\/(@[^/]+\/)?[^/]+(?=\/)/.exec(source)?.[0],
  );
  return [...new Set(folders.filter(Boolean))].sort();
}

/** Removes hard line breaks at 80 columns: phones wrap the text themselves. */
const unwrap = (text) =>
  text
    .replaceAll(/\r|[ \t]+$/gm, '')
    .replaceAll(/^([-=]{10})[-=]+$/gm, '$1')
    .replaceAll(/^([^\n]{50,})\n[ \t]*(?![-=*(\d\n]|copyright)/gim, '$1 ')
    .trim();

function readNotices(folder) {
  const path = join(root, folder);
  const { name, license, author } = JSON.parse(readFileSync(join(path, 'package.json'), 'utf8'));
  const files = readdirSync(path).filter((file) => noticeNames.test(file));
  const texts = files.map((file) => readFileSync(join(path, file), 'utf8'));
  if (texts.length === 0) texts.push([license, author?.name ?? author].filter(Boolean).join('\n'));
  const text = texts.map(unwrap).join('\n\n');
  return { name, text };
}

/** Lists a notice once for all packages that share it. */
function writeText(packages) {
  const notices = new Map();
  for (const { name, text } of packages) notices.set(text, [...(notices.get(text) ?? []), name]);
  const parts = [...notices].map(([text, names]) => `${[...new Set(names)].join(', ')}\n\n${text}`);
  return parts.join('\n\n\n');
}

const fontNotice = readFileSync(join(root, 'src/assets/fonts/OFL.txt'), 'utf8');
const fonts = { name: 'Fonts', text: unwrap(fontNotice) };
const text = writeText([fonts, ...findPackages().map(readNotices)]);
const compressed = deflateRawSync(text, { level: 9 }).toString('base64');
writeFileSync(
  outputFile,
  `// Written by \`npm run licences\`.\nexport const disclaimer =\n  '${compressed}';\n`,
);
console.log(`${text.length} characters of notices, ${compressed.length} compressed.`);
