import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';

import type { PurchasedCard } from '@/data/purchasedCards';
import { expandIcon, Icon, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { RenderCardCodeInformation } from './RenderCardCodeInformation';

export interface CodeBarBoxProps {
  uri: string;
  /** The image's aspect ratio, once it has loaded. */
  ratio: number | undefined;
  onMeasure: (ratio: number) => void;
  codes: PurchasedCard['codes'];
  onPress: () => void;
}

/** The full-width barcode, above the codes that a cashier can type instead. */
export function CodeBarBox({ uri, ratio = 2, onMeasure, codes, onPress }: CodeBarBoxProps) {
  const { colors } = useTheme();
  return (
    <Pressable testID="tivra-code-bar-box" role="button" onPress={onPress}>
      <Image
        testID="tivra-code-bar-image"
        source={uri}
        // Barcodes are worth money: the encrypted cache is the only place where they are stored.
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
  // Wraps onto its own line if the codes leave no room.
  expand: { marginLeft: 'auto' },
});
