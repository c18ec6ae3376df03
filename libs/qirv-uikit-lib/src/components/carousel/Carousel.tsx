import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useTheme } from '../../theme';
import { PaginationItem } from './PaginationItem';
import { PagingCarousel, type PagingCarouselProps } from './PagingCarousel';

type PagingProps<Item> = Omit<PagingCarouselProps<Item>, 'progress' | 'data' | 'width' | 'height'>;

export interface CarouselProps<Item> extends PagingProps<Item> {
  data?: readonly Item[];
  width?: number;
  height?: number;
  withPagination?: boolean;
}

/** Full-width banners with auto-play and page dots. */
export function Carousel<Item>({ data = [], withPagination = true, ...rest }: CarouselProps<Item>) {
  const { colors, spacing } = useTheme();
  const { width } = useWindowDimensions();
  const progress = useSharedValue(0);
  return (
    <View>
      <PagingCarousel
        width={width}
        height={(width * 9) / 16}
        autoPlay
        autoPlayInterval={2500}
        {...rest}
        data={data}
        progress={progress}
      />
      {withPagination && (
        <View style={[styles.dots, { bottom: spacing.spacing150, gap: spacing.spacing100 }]}>
          {data.map((_, index) => (
            <PaginationItem
              key={index}
              index={index}
              length={data.length}
              animValue={progress}
              backgroundColor={colors.white}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    pointerEvents: 'none',
  },
});
