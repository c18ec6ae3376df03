import { TivraSpinner } from '@/assets';
import { View } from '@tivra-uikit';

export const LoadingView = () => (
  <View
    flex={1}
    alignItems="center"
    justifyContent="center"
    backgroundColor="neutralBackgroundBase"
  >
    <TivraSpinner size="medium" />
  </View>
);
