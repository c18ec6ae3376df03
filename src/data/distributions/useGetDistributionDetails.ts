import { useCustomQuery } from '@/core/gateway';
import { useLocalization, useTranslationApi } from '@/core/localization';
import { CURRENT_USER } from '@/core/session';
import { useNow } from '@/core/state';

import { describeDistribution } from './distributionDetails';
import type { Distribution } from './documents';

/** `describeDistribution` with the name in the user's language. */
export function useGetDistributionDetails(item: Distribution) {
  const { i18n } = useLocalization();
  const translate = useTranslationApi();
  const { data } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'cache-first' });
  const sharingEnabled = data?.authenticatedUser?.sharingConfig?.sharingEnabled === true;
  const now = useNow();
  const details = describeDistribution(item, { sharingEnabled, now });
  const { benefitLabel, name } = details;
  const ownName = typeof name === 'string' ? name : translate(name)?.text;
  return { ...details, name: ownName || (benefitLabel ? i18n.t(benefitLabel) : '') };
}
