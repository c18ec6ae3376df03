import type { ProfileStatus } from '@/data/profile';
import { DefaultTivraHeader, HeaderProfileBadge, type StackHeaderProps } from '@/shared/headers';

/** Shows the profile's status under the title, if the screen has set it as a param. */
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
