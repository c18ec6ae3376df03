import { i18n, LanguageTools } from '@/core/localization';

export const PAGE_SIZE = 8;

/** The gateway's filters for purchased cards. It accepts only these three strings. */
export const CARD_FILTERS = {
  active: 'notExpired&&notOpposed&&notCancelled&&manuallyConsumed[false]',
  archived: 'notExpired&&notOpposed&&notCancelled&&manuallyConsumed[true]',
  expired: 'expired||opposed||cancelled',
} as const;

export type CardFilter = keyof typeof CARD_FILTERS;

const getLanguage = () => LanguageTools.getUserLanguage(i18n.resolvedLanguage);

/** Screens pass the language themselves, so that they refetch when it changes. */
export const getFirstPage = (filter: CardFilter, language = getLanguage()) => ({
  request: { pageIndex: 0, pageSize: PAGE_SIZE },
  specs: CARD_FILTERS[filter],
  language,
});
