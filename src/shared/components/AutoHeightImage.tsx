import { Image, type ImageProps } from 'expo-image';
import { memo, useState } from 'react';
import { View } from 'react-native';

export interface AutoHeightImageProps extends Omit<ImageProps, 'onLoad'> {
  width: number;
}

/** An image with a given width, whose height follows from its aspect ratio. */
export const AutoHeightImage = memo(function AutoHeightImage({
  width,
  style,
  ...rest
}: AutoHeightImageProps) {
  const [proportion, setProportion] = useState<number>();
  if (!width) return null;
  return (
    // Invisible until the aspect ratio is known, instead of showing a slice of the image.
    <View
      style={[style, { width, height: proportion ? proportion * width : 1, overflow: 'hidden' }]}
    >
      <Image
        contentFit="contain"
        {...rest}
        // Android decodes the image at this size, and not at all below one pixel.
        style={{ width, height: (proportion ?? 1) * width }}
        onLoad={({ source }) => setProportion(source.height / source.width)}
      />
    </View>
  );
});
