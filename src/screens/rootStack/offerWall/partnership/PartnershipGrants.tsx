import type { ImageProps } from 'expo-image';
import { useState } from 'react';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { useRemoteConfigJsonValue } from '@/core/remoteConfig';
import type { CompanyGrant } from '@/data/shops';
import { AutoHeightImage } from '@/shared/components';
import { useOpenLink } from '@/shared/hooks';
import {
  Card,
  ControlPressable,
  Icon,
  ListItem,
  ListItemContent,
  ListItemLeftIconHighlighted,
  SkiaShadow,
  Tag,
  Text,
  View,
} from '@tivra-uikit';

import { isExhausted } from '../grants/companyGrant';
import { help } from './icons';
import { getGrantFigures } from './partnershipFigures';
import { WaitingContent } from './WaitingContent';

type PartnershipGrantsProps = {
  grant: CompanyGrant;
  /** Undefined until a card can be ordered. */
  onCreate?: () => void;
  onUse: () => void;
  isLoading: boolean;
  isSuccess: boolean;
};

/** The employer's grant for the partner's gift cards, and the two steps to use it. */
export function PartnershipGrants({
  grant,
  onCreate,
  onUse,
  isLoading,
  isSuccess,
}: PartnershipGrantsProps) {
  const { i18n } = useLocalization();
  const [lastCardHeight, setLastCardHeight] = useState(0);
  const isUsedUp = isExhausted(grant);
  const name = grant.organization?.name ?? '';
  const texts = 'partnershipScreen.grants';
  const usedUpKey = grant.companyUsed ? 'companyUsedSubtitle' : 'usedSubtitle';

  return (
    <View
      testID="tivra-partnership-grants"
      gap="200"
      paddingTop="300"
      paddingBottom={isUsedUp ? '300' : undefined}
    >
      <View
        position="absolute"
        top={0}
        left={0}
        right={0}
        // The last card overlaps the bottom edge by half its height.
        bottom={isUsedUp ? 0 : lastCardHeight / 2}
        borderBottomLeftRadius="large"
        borderBottomRightRadius="large"
        backgroundColor={isUsedUp ? 'neutralBackgroundMinor' : 'informationBackgroundMinor'}
      />
      <View flexDirection="row" alignItems="center" gap="100" paddingHorizontal="200">
        <View flex={1}>
          <Text role="heading" variant="bodyPlumpLg" numberOfLines={1}>
            {i18n.t(`${texts}.${isUsedUp ? 'usedTitle' : 'title'}`)}
          </Text>
          <Text variant="bodyNormalMd">
            {i18n.t(`${texts}.${isUsedUp ? usedUpKey : 'subtitle'}`, { name })}
          </Text>
        </View>
        {isUsedUp && <Tag variant="error" label={i18n.t(`${texts}.usedTagLabel`)} />}
      </View>
      <View gap="50">
        {getGrantFigures(grant, i18n).map(({ icon, title, description }) => (
          <ListItem
            key={description}
            leftComponent={
              <ListItemLeftIconHighlighted
                icon={icon}
                radius="circle"
                backgroundColor="neutralBackgroundBase"
                iconColor={isUsedUp ? 'neutralForegroundPowerful' : 'informationForegroundBalanced'}
              />
            }
            content={<ListItemContent title={title} description={description} />}
          />
        ))}
      </View>
      {!isUsedUp && (
        <View gap="200" paddingHorizontal="200">
          <StepsHeading />
          <PartnershipGrantsCard
            image={Assets.PARTNERSHIP_GRANTS_CREATE_CARD}
            title={i18n.t(`${texts}.createTitle`)}
            description={i18n.t(`${texts}.createDescription`, { name })}
            onPress={onCreate}
          />
          <View onLayout={({ nativeEvent }) => setLastCardHeight(nativeEvent.layout.height)}>
            <PartnershipGrantsCard
              image={Assets.PARTNERSHIP_GRANTS_USE_CARD}
              title={i18n.t(`${texts}.useTitle`)}
              description={i18n.t(`${texts}.useDescription`)}
              onPress={onUse}
              isLoading={isLoading}
              isSuccess={isSuccess}
            />
          </View>
        </View>
      )}
    </View>
  );
}

function StepsHeading() {
  const { i18n } = useLocalization();
  const { partnershipFAQLink } = useRemoteConfigJsonValue();
  const [openLink] = useOpenLink();
  return (
    <View flexDirection="row" alignItems="center" gap="100">
      <Text role="heading" variant="bodyPlumpMd" numberOfLines={1} flex={1}>
        {i18n.t('partnershipScreen.grants.onBoardingTitle')}
      </Text>
      {partnershipFAQLink && (
        <ControlPressable
          role="link"
          hitSlop={10}
          onPress={() => void openLink(partnershipFAQLink)}
        >
          <View flexDirection="row" alignItems="center" gap="50">
            <Icon svg={help} size={24} color="neutralForegroundBase" />
            <Text variant="bodyNormalMd">{i18n.t('partnershipScreen.grants.onBoardingHelp')}</Text>
          </View>
        </ControlPressable>
      )}
    </View>
  );
}

type PartnershipGrantsCardProps = {
  image: ImageProps['source'];
  title: string;
  description: string;
  onPress?: () => void;
  isLoading?: boolean;
  isSuccess?: boolean;
};

function PartnershipGrantsCard({
  image,
  title,
  description,
  onPress,
  isLoading = false,
  isSuccess = false,
}: PartnershipGrantsCardProps) {
  return (
    <SkiaShadow variant="minimum">
      <Card
        variant="linkCard"
        padding="200"
        backgroundColor="neutralBackgroundBase"
        onPress={onPress}
      >
        <WaitingContent
          testID="tivra-partnership-grant-card-loading"
          isLoading={isLoading}
          isSuccess={isSuccess}
        >
          <View gap="100" opacity={onPress ? 1 : 0.5}>
            <View flexDirection="row" alignItems="center" gap="150">
              <View borderRadius="default" overflow="hidden">
                <AutoHeightImage source={image} width={42} />
              </View>
              <Text variant="bodyPlumpMd" flex={1}>
                {title}
              </Text>
            </View>
            <Text>{description}</Text>
          </View>
        </WaitingContent>
      </Card>
    </SkiaShadow>
  );
}
