import { useState, type ReactNode } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Animation, Assets, TivraSpinner } from '@/assets';
import { useTheme, View } from '@tivra-uikit';

type WaitingContentProps = {
  isLoading: boolean;
  isSuccess: boolean;
  children: ReactNode;
  testID: string;
};

const enter = FadeIn.duration(300);

/** Replaces the pressed card's content with a spinner of the same height. */
export function WaitingContent({ isLoading, isSuccess, children, testID }: WaitingContentProps) {
  const { colors } = useTheme();
  const [height, setHeight] = useState(0);
  if (!isLoading && !isSuccess) {
    return (
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
    );
  }
  return (
    <Animated.View
      entering={enter}
      testID={testID}
      style={{ height, alignItems: 'center', justifyContent: 'center' }}
    >
      {isSuccess ? (
        <Animation
          testID={`${testID}-success`}
          source={Assets.PARTNERSHIP_SUCCESS}
          autoPlay
          colorFilters={[
            { layer: 'Calque de forme 4', color: colors.neutralBackgroundReverseExtreme },
            { layer: 'Calque de forme 8', color: colors.neutralBackgroundReverseExtreme },
            { layer: 'Calque de forme 7', color: colors.neutralBackgroundSoft },
          ]}
          style={{ width: 20, height: 20 }}
        />
      ) : (
        <TivraSpinner testID={`${testID}-in-progress`} size="small" />
      )}
    </Animated.View>
  );
}
