import { useNavigation } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { LinkCard, Text, View } from '@tivra-uikit';

import { requestsIcon } from './requestsIcon';

const descriptions = [
  'mySubventionScreen.request.emptyRequestDescription',
  'mySubventionScreen.request.oneRequestOnHoldDescription',
] as const;

interface MySubventionsRequestsProps {
  /** Number of pending requests, where 2 means "several". Undefined while unknown. */
  numberOfRequests?: number;
}

export function MySubventionsRequests({ numberOfRequests }: MySubventionsRequestsProps) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const description =
    numberOfRequests === undefined
      ? undefined
      : i18n.t(
          descriptions[numberOfRequests] ??
            'mySubventionScreen.request.manyRequestOnHoldDescription',
        );
  return (
    <View testID="tivra-subventions-request-container" gap="150" marginHorizontal="200">
      <Text role="heading" variant="bodyPlumpMd">
        {i18n.t('mySubventionScreen.request.firstTitle')}
      </Text>
      <LinkCard
        title={i18n.t('mySubventionScreen.request.secondTitle')}
        description={description}
        iconLeft={requestsIcon}
        backgroundIconLeftColor="rgba(232, 69, 69, 0.1)"
        onPress={() => navigation.navigate('GestionStack', { screen: 'MySubventionRequestList' })}
      />
    </View>
  );
}
