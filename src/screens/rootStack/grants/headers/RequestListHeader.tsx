import { useLocalization } from '@/core/localization';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';

export function RequestListHeader(props: StackHeaderProps) {
  const { i18n } = useLocalization();
  return (
    <DefaultTivraHeader
      {...props}
      subTitle={i18n.t('mySubventionRequestListScreen.header.description')}
    />
  );
}
