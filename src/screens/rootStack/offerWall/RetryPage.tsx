import { useLocalization } from '@/core/localization';
import { GenericErrorComponent } from '@/shared/components';
import { DefaultTivraHeader } from '@/shared/headers';
import { View } from '@qirv-uikit/components/primitives';

export interface RetryPageProps {
  title: string;
  onRetry: () => void;
}

/** The error page hides the stack's header; without one, trying again would be the only way out. */
export function RetryPage({ title, onRetry }: RetryPageProps) {
  const { i18n } = useLocalization();
  return (
    <View flex={1}>
      <DefaultTivraHeader title={title} />
      <GenericErrorComponent
        buttonLabel={i18n.t('genericErrorScreen.refetchButtonLabel')}
        onPress={onRetry}
      />
    </View>
  );
}
