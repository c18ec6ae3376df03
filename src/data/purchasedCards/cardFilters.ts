/** How many purchased cards one page holds. */
export const PAGE_SIZE = 8;

/** The gateway's filters of the purchased cards; it knows these three texts. */
export const CARD_FILTERS = {
  active: 'notExpired&&notOpposed&&notCancelled&&manuallyConsumed[false]',
  archived: 'notExpired&&notOpposed&&notCancelled&&manuallyConsumed[true]',
  expired: 'expired||opposed||cancelled',
} as const;

export const firstPageOf = (filter: keyof typeof CARD_FILTERS) => ({
  request: { pageIndex: 0, pageSize: PAGE_SIZE },
  specs: CARD_FILTERS[filter],
});
