import { View } from '@tivra-uikit';

import { TivraSpinner } from '@/assets';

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
