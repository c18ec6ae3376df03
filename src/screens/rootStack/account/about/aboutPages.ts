/** Legal pages of the public site: the keys of `config.legalUrls`. */
export const AboutWebViewType = {
  LEGAL_NOTICE: 'LEGAL_NOTICE',
  TERM_OF_SERVICE: 'TERM_OF_SERVICE',
  PRIVACY: 'PRIVACY',
} as const;
export type AboutWebViewType = keyof typeof AboutWebViewType;
