import { View } from 'react-native';

/** The shop's page follows. */
export const ShopScreenV2 = () => <View />;
