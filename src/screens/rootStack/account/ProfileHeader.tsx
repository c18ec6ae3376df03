import type { ProfileStatus } from '@/data/profile';
import { DefaultTivraHeader, HeaderProfileBadge, type StackHeaderProps } from '@/shared/headers';

/** Says beneath the title how complete the profile is, once its screen knows that somebody cares. */
export function ProfileHeader(props: StackHeaderProps) {
  const params: { profileStatus?: ProfileStatus } = props.route?.params ?? {};
  return (
    <DefaultTivraHeader
      {...props}
      subTitleComponent={
        params.profileStatus && <HeaderProfileBadge status={params.profileStatus} />
      }
    />
  );
}
