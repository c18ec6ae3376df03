import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Context } from '../../context.ts';
import { inLanguage, type Texts } from '../../texts.ts';
import { toIsoDate } from '../../time.ts';
import { text, writePdf } from '../../vouchers/pdf.ts';
import type { Perk } from './perks/index.ts';
import type { GrantDocument, Request } from './requests.ts';

const titles: Record<'invoice' | 'receipt' | 'refund', Texts> = {
  invoice: ['Facture acquittée', 'Paid invoice', 'Betaalde factuur'],
  receipt: ['Reçu', 'Receipt', 'Ontvangstbewijs'],
  refund: ['Avoir', 'Refund credit', 'Creditnota'],
};

const euros = (amount = 0) => `${amount.toFixed(2)} €`;

function drawPdf(
  kind: keyof typeof titles,
  request: Request,
  perk: Perk | undefined,
  context: Context,
) {
  const amount = kind === 'invoice' ? request.euros : (request.paidEuros ?? request.refundEuros);
  const { person, language } = context;
  return writePdf(
    [
      '0.95 0.95 0.94 rg 0 470 420 125 re f 0.1 0.11 0.12 rg',
      text(24, 530, inLanguage(titles[kind], language), 'F2'),
      text(12, 500, `${toIsoDate(request.createdAt)}   N° ${request.createdAt % 1_000_000}`),
      text(14, 425, `${person.firstName} ${person.lastName}`, 'F2'),
      text(13, 400, perk ? inLanguage(perk.name, language) : ''),
      text(30, 340, euros(amount), 'F2'),
      '0.42 0.44 0.46 rg',
      text(9, 40, 'Bac à sable : ce document est inventé. Sandbox: this document is made up.'),
    ].join('\n'),
  );
}

/** Relative to the project's root, where all scripts and tests run. */
const photo = join('sandbox', 'gateway', 'features', 'grants', 'photo.jpg');

function readContent(
  { content }: GrantDocument,
  request: Request,
  perk: Perk | undefined,
  context: Context,
) {
  if (typeof content === 'object') return context.readUpload(content.storageKey);
  if (content === 'photo') return { body: readFileSync(photo), type: 'image/jpeg' };
  return { body: drawPdf(content, request, perk, context), type: 'application/pdf' };
}

/** A document as the gateway serves it: its content in Base64, with metadata. */
export function serveDocument(
  document: GrantDocument,
  request: Request,
  perk: Perk | undefined,
  context: Context,
) {
  const file = readContent(document, request, perk, context);
  return (
    file && {
      file: file.body.toString('base64'),
      metadata: [
        { key: 'content-type', value: file.type },
        { key: 'filename', value: document.name },
      ],
    }
  );
}
