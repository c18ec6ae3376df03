import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { RoundButton } from '@/shared/components';
import { crossIcon } from '@qirv-uikit';
import {
  ControlLabelsContext,
  DotsVertical,
  PopOver,
  PopOverItem,
  PopOverMenu,
  PopOverProvider,
} from '@tivra-uikit';

const POPOVER_DEFAULT_SIZE = 296;
/** The button is absolutely positioned, so the anchor around it has no height. */
const BELOW_BUTTON = 56;

interface SharedDistributionMenuProps {
  onCancelSharedDistribution: () => void;
}

/** Menu for cancelling a share. */
export function SharedDistributionMenu({
  onCancelSharedDistribution,
}: SharedDistributionMenuProps) {
  const { i18n } = useLocalization();
  const { more } = use(ControlLabelsContext);
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.corner}>
      <PopOverProvider>
        <PopOver
          width={POPOVER_DEFAULT_SIZE}
          verticalOffset={top + BELOW_BUTTON}
          content={
            <PopOverMenu>
              <PopOverItem
                icon={crossIcon}
                label={i18n.t('myPaymentsScreen.quickActions.cancelShare')}
                onPress={onCancelSharedDistribution}
              />
            </PopOverMenu>
          }
        >
          <RoundButton
            side="right"
            icon={DotsVertical}
            label={more}
            testID="tivra-purchases-tab-detail-actions"
            // PopOver opens the menu.
            onPress={() => undefined}
          />
        </PopOver>
      </PopOverProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0, width: 48, zIndex: 4 },
});
