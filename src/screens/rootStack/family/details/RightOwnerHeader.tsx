import { useLocalization } from '@/core/localization';
import { DefaultTivraHeader, HeaderProfileBadge, type StackHeaderProps } from '@/shared/headers';
import type { RootStackParams } from '@/shared/routes';

/** Names what somebody is to the user, and says whether the employer has checked them. */
export function RightOwnerHeader(props: StackHeaderProps) {
  const { i18n } = useLocalization();
  const params: Partial<RootStackParams['RightOwnerDetails']> = props.route?.params ?? {};
  return (
    <DefaultTivraHeader
      {...props}
      title={i18n.t(
        params.rightOwnerType === 'CHILD'
          ? 'rightOwnerDetailsScreen.childrenHeaderTitle'
          : 'rightOwnerDetailsScreen.partnerHeaderTitle',
      )}
      subTitleComponent={params.badgeStatus && <HeaderProfileBadge status={params.badgeStatus} />}
    />
  );
}
