import { useLocalization } from '@/core/localization';
import { DefaultTivraHeader, type StackHeaderProps } from '@/shared/headers';

export function CardHeader(props: StackHeaderProps) {
  const { i18n } = useLocalization();
  return (
    <DefaultTivraHeader {...props} divider subTitle={i18n.t('creditCardScreen.headerTitle')} />
  );
}
