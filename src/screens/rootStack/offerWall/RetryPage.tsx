import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/records';
import { GenericErrorComponent, OfflineScreen } from '@/shared/components';
import { DefaultTivraHeader } from '@/shared/headers';
import { View } from '@qirv-uikit/components/primitives';

export interface RetryPageProps {
  title: string;
  onRetry: () => Promise<unknown>;
}

/** The error page hides the stack's header; without one, trying again would be the only way out. */
export function RetryPage({ title, onRetry }: RetryPageProps) {
  const { i18n } = useLocalization();
  const { isOffline } = useAppFeatures().appFeatures;
  return (
    <View flex={1}>
      <DefaultTivraHeader title={title} />
      {isOffline ? (
        <OfflineScreen refetch={onRetry} />
      ) : (
        <GenericErrorComponent
          buttonLabel={i18n.t('genericErrorScreen.refetchButtonLabel')}
          onPress={() => void onRetry()}
        />
      )}
    </View>
  );
}
