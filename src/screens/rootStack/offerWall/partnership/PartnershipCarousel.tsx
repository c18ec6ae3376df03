import { ScrollView } from 'react-native';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { useRemoteConfigJsonValue } from '@/core/remoteConfig';
import type { useTicketOffice } from '@/shared/hooks';
import { Card, Icon, SkiaShadow, Text, useTheme } from '@tivra-uikit';

import { categoryIcons } from './icons';
import { WaitingContent } from './WaitingContent';

const positions = [0, 1, 2, 3, 4, 5] as const;

/** Shortcuts to the partner's site, one per kind of event. */
export function PartnershipCarousel({
  handleRedirection,
  getButtonState,
}: ReturnType<typeof useTicketOffice>) {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  const { partnershipCategories } = useRemoteConfigJsonValue();

  return (
    <ScrollView
      horizontal
      testID="tivra-partnership-carousel"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{
        gap: spacing['200'],
        paddingHorizontal: spacing['200'],
        paddingVertical: spacing['500'],
      }}
    >
      {positions.map((position) => {
        const label = i18n.t(`partnershipScreen.carousel.carousel-${position}`);
        const control = position + 1;
        return (
          <SkiaShadow key={position} variant="minimum">
            <Card
              variant="linkCard"
              width={120}
              paddingVertical="200"
              backgroundColor="white"
              onPress={() => {
                void track('FranceBilletCategoriesClicked', { category: label });
                void handleRedirection(control, partnershipCategories?.[position]?.redirectUrl);
              }}
            >
              <WaitingContent
                testID="tivra-partnership-shortcut-loading"
                {...getButtonState(control)}
              >
                <Shortcut icon={categoryIcons[position]} label={label} />
              </WaitingContent>
            </Card>
          </SkiaShadow>
        );
      })}
    </ScrollView>
  );
}

const Shortcut = ({ icon, label }: { icon: string; label: string }) => (
  <>
    <Icon testID="tivra-partnership-carousel-icon" svg={icon} size={24} style={centred} />
    <Text variant="bodyPlumpMd" textAlign="center" numberOfLines={1} marginTop="50">
      {label}
    </Text>
  </>
);

const centred = { alignSelf: 'center' } as const;
