import { Image, type ImageSource } from 'expo-image';
import { Children, cloneElement, useState, type ReactElement, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View as PlainView } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { View, type ViewProps } from '../primitives';
import { InertView } from '@tivra-uikit/components/primitives/InertView';

type PanelButton = ReactElement<{ onPress?: () => void; isMore?: boolean }>;

export interface ThumbnailProps extends ViewProps {
  source: ImageSource | number | string;
  /** Top end corner. */
  badge?: ReactNode;
  /** Bottom start corner. */
  tag?: ReactNode;
  /** Bottom end corner; toggles the panel. */
  button?: PanelButton | PanelButton[];
  /** The panel that slides up over the picture. */
  children?: ReactNode;
  loading?: boolean;
  unavailable?: boolean;
}

const slide = { damping: 15, stiffness: 100, mass: 1, overshootClamping: true };

/** Image with an aspect ratio of 2:1 and overlays. */
export function Thumbnail({
  source,
  badge,
  tag,
  button,
  children,
  loading = false,
  unavailable = false,
  ...rest
}: ThumbnailProps) {
  const { colors } = useTheme();
  const [isMore, setIsMore] = useState(false);
  const [height, setHeight] = useState(0);
  const [imageState, setImageState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const opened = useDerivedValue(() => withSpring(isMore ? 1 : 0, slide));

  const fade = useAnimatedStyle(() => ({
    opacity: withTiming(imageState === 'loading' ? 0 : 1, { duration: 300 }),
  }));
  const caret = useAnimatedStyle(() => ({
    transform: [{ rotate: `${opened.get() * 180}deg` }],
  }));
  const panel = useAnimatedStyle(() => ({
    opacity: opened.get(),
    bottom: (opened.get() - 1) * height,
  }));

  const toggle = () => setIsMore(!isMore);

  return (
    <View testID={testId('thumbnail')} width="100%" aria-busy={loading} {...rest}>
      <Animated.View style={fade}>
        <Image
          source={source}
          contentFit="contain"
          style={[
            styles.picture,
            imageState === 'failed' && { backgroundColor: colors.neutralBackgroundWeak },
          ]}
          onLoad={() => setImageState('loaded')}
          // Still show the overlays if the image fails to load.
          onError={() => setImageState('failed')}
          onLayout={({ nativeEvent }) => height || setHeight(nativeEvent.layout.width / 2)}
        />
        <PlainView style={styles.layer}>
          {loading && (
            <>
              <PlainView
                style={[styles.overlay, { backgroundColor: colors.grey800, opacity: 0.2 }]}
              />
              <PlainView style={[styles.overlay, styles.centre]}>
                <ActivityIndicator aria-hidden size="large" color={colors.white} />
              </PlainView>
            </>
          )}
          {unavailable ? (
            <PlainView style={[styles.overlay, styles.unavailable]}>
              <PlainView style={styles.tag}>{tag}</PlainView>
            </PlainView>
          ) : (
            <>
              <PlainView style={styles.badge}>{badge}</PlainView>
              <PlainView style={styles.tag}>{tag}</PlainView>
              {children && height > 0 && (
                <Animated.View style={[styles.panel, { height }, panel]}>
                  <InertView when={!isMore}>{children}</InertView>
                </Animated.View>
              )}
              <Animated.View style={[styles.button, caret]}>
                {button &&
                  Children.map(button, (element) =>
                    cloneElement(element, { onPress: toggle, isMore }),
                  )}
              </Animated.View>
            </>
          )}
        </PlainView>
      </Animated.View>
    </View>
  );
}

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 2, overflow: 'hidden' },
  layer: { ...fill, overflow: 'hidden' },
  overlay: fill,
  centre: { alignItems: 'center', justifyContent: 'center' },
  unavailable: { backgroundColor: 'rgba(0,0,0,0.6)' },
  badge: { position: 'absolute', top: 10, end: 10 },
  tag: { position: 'absolute', bottom: 15, start: 0 },
  panel: { position: 'absolute', left: 0, right: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  button: { position: 'absolute', bottom: 10, end: 10, zIndex: 1 },
});
