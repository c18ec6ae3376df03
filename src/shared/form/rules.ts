import type { I18n } from '@/i18n';

import { RegexpPatterns } from '../format';

/** Returns a translated error message, or undefined if the value is valid. */
export type Rule<Value = string> = (value: Value, i18n: I18n) => string | undefined;

const isEmpty = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

export const required: Rule<unknown> = (value, i18n) =>
  isEmpty(value) ? i18n.t('common.form.validationRequired') : undefined;

export const minLength =
  (value: number): Rule =>
  (text, i18n) =>
    text.length < value ? i18n.t('common.form.validationMinLength', { value }) : undefined;

export const maxLength =
  (value: number): Rule =>
  (text, i18n) =>
    text.length > value ? i18n.t('common.form.validationMaxLength', { value }) : undefined;

export const isEmail: Rule = (text, i18n) =>
  RegexpPatterns.emailValidation.test(text) ? undefined : i18n.t('common.form.validationMail');

export const isZipCode: Rule = (text, i18n) =>
  /^\d+$/.test(text) ? undefined : i18n.t('common.form.validationNumber');

/** The message of the first rule that fails. Empty values are only checked against `required`. */
export function getFirstError<Value>(
  rules: readonly Rule<Value>[],
  value: Value,
  i18n: I18n,
): string | undefined {
  const applicable = isEmpty(value) ? rules.filter((rule) => rule === required) : rules;
  for (const rule of applicable) {
    const message = rule(value, i18n);
    if (message) return message;
  }
  return undefined;
}
