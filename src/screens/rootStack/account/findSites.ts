import type { CurrentUser } from '@/core/session';

/** The works-council sites that have a URL. */
export const findSites = (infos: CurrentUser['kalumsitesInfo'] | undefined) =>
  (infos ?? []).flatMap((site) =>
    site?.beneficiaryUrl
      ? [{ url: site.beneficiaryUrl, name: site.organization?.name ?? site.beneficiaryUrl }]
      : [],
  );
