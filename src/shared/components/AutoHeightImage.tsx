import { Image, type ImageProps } from 'expo-image';
import { memo, useState } from 'react';

export interface AutoHeightImageProps extends Omit<ImageProps, 'onLoad'> {
  width: number;
}

/** A picture that is as high as its proportions ask at the given width. */
export const AutoHeightImage = memo(function AutoHeightImage({
  width,
  style,
  ...rest
}: AutoHeightImageProps) {
  const [proportion, setProportion] = useState<number>();
  if (!width) return null;
  return (
    <Image
      // Until its proportions are known: nothing to see, rather than a slice of the picture.
      contentFit="contain"
      {...rest}
      style={[style, { width, height: proportion ? proportion * width : 1 }]}
      onLoad={({ source }) => setProportion(source.height / source.width)}
    />
  );
});
