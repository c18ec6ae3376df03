/** The legal pages of the public site, each by the name of its address in the configuration. */
export const AboutWebViewType = {
  LEGAL_NOTICE: 'LEGAL_NOTICE',
  TERM_OF_SERVICE: 'TERM_OF_SERVICE',
  PRIVACY: 'PRIVACY',
} as const;
export type AboutWebViewType = keyof typeof AboutWebViewType;
