import { useProfileHandlerInfos } from '@/data/profile';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';

import { HeaderProfileBadge } from './HeaderProfileBadge';

/** Says beneath the title how complete the profile is. */
export function ProfileHeader(props: StackHeaderProps) {
  const { profileStatus } = useProfileHandlerInfos().profileHandlerInfos;
  return (
    <DefaultTivraHeader
      {...props}
      subTitleComponent={<HeaderProfileBadge status={profileStatus} />}
    />
  );
}
