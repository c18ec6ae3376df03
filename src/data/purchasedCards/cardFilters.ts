import { i18n, LanguageTools } from '@/core/localization';

/** How many purchased cards one page holds. */
export const PAGE_SIZE = 8;

/** The gateway's filters of the purchased cards; it knows these three texts. */
export const CARD_FILTERS = {
  active: 'notExpired&&notOpposed&&notCancelled&&manuallyConsumed[false]',
  archived: 'notExpired&&notOpposed&&notCancelled&&manuallyConsumed[true]',
  expired: 'expired||opposed||cancelled',
} as const;

export type CardFilter = keyof typeof CARD_FILTERS;

const getLanguage = () => LanguageTools.getUserLanguage(i18n.resolvedLanguage);

/** Screens name the user's language themselves, so that they follow it. */
export const firstPageOf = (filter: CardFilter, language = getLanguage()) => ({
  request: { pageIndex: 0, pageSize: PAGE_SIZE },
  specs: CARD_FILTERS[filter],
  language,
});
