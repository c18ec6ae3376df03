import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';

import type { PurchasedCard } from '@/data/purchasedCards';
import { expandIcon, Icon, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { RenderCardCodeInformation } from './RenderCardCodeInformation';

export interface CodeBarBoxProps {
  uri: string;
  /** Width by height of the picture, once it is known. */
  ratio: number | undefined;
  onMeasure: (ratio: number) => void;
  codes: PurchasedCard['codes'];
  onPress: () => void;
}

/** The barcode as wide as the screen allows, over the codes that a cashier can type instead. */
export function CodeBarBox({ uri, ratio = 2, onMeasure, codes, onPress }: CodeBarBoxProps) {
  const { colors } = useTheme();
  return (
    <Pressable testID="tivra-code-bar-box" role="button" onPress={onPress}>
      <Image
        testID="tivra-code-bar-image"
        source={uri}
        // Worth money: it is kept in the encrypted cache and nowhere else.
        cachePolicy="memory"
        contentFit="contain"
        onLoad={({ source }) => onMeasure(source.width / source.height || 1)}
        style={[styles.picture, { aspectRatio: ratio }]}
      />
      <View
        flexDirection="row"
        flexWrap="wrap"
        alignItems="flex-end"
        justifyContent="space-between"
        marginTop="spacing200"
      >
        <RenderCardCodeInformation codes={codes} />
        <View testID="tivra-code-bar-arrow-up-icon" style={styles.expand}>
          <Icon svg={expandIcon} size={24} color={colors.grey500} />
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%' },
  // On its own line where the codes leave no room.
  expand: { marginLeft: 'auto' },
});
