import { useProfileHandlerInfos } from '@/data/profile';
import { DefaultTivraHeader, HeaderProfileBadge, type StackHeaderProps } from '@/shared/headers';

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
