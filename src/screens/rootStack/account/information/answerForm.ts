import type { Documents } from '@/shared/components';
import type { Rule } from '@/shared/form';
import { RegexpPatterns } from '@/shared/format';

import type { getStoredDocuments } from './additionalData';

export type StoredDocument = ReturnType<typeof getStoredDocuments>[number];

/** The answer as typed; dates in the gateway's format. */
export type AnswerValues = { value: string; documents: Documents<StoredDocument> };

export const isDecimal: Rule = (text, i18n) =>
  RegexpPatterns.decimalRegex.test(text) ? undefined : i18n.t('common.form.validationNumber');

export const maxAnswerLength =
  (value: number): Rule =>
  (text, i18n) =>
    text.length > value ? i18n.t('common.form.validationLength', { value }) : undefined;
