import { useLocalization } from '@/core/localization';
import { Text, View, type ViewProps } from '@qirv-uikit';
import { ScreenScrollable, useTheme } from '@tivra-uikit';

import { BannerV2 } from '../BannerV2';
import { FeedBackSection } from './FeedBackSection';

/** Explains how to get a grant, and what to do if none are shown. */
export function HowItWorksGestionScreen() {
  const { i18n } = useLocalization();
  const { spacing } = useTheme();
  return (
    <ScreenScrollable
      backgroundColor="mainBackground"
      paddingTop="300"
      contentContainerStyle={{ paddingBottom: spacing.spacing800 }}
    >
      <BannerV2
        largeBanner
        arrow={false}
        title={i18n.t('howItWorksScreen.bannerTitle')}
        description={i18n.t('howItWorksScreen.bannerDescription')}
        paddingHorizontal="spacing300"
        marginBottom="0"
        style={{ backgroundColor: '#FDF7EC' }}
      />
      <InfoSection
        title={i18n.t('howItWorksScreen.completeProfileTitle')}
        description={i18n.t('howItWorksScreen.completeProfileDescription')}
      />
      <InfoSection
        title={i18n.t('howItWorksScreen.redeemSubventionsTitle')}
        description={i18n.t('howItWorksScreen.redeemSubventionsDescription')}
      />
      <InfoSection
        title={i18n.t('howItWorksScreen.enjoyTitle')}
        description={i18n.t('howItWorksScreen.enjoyDescription')}
      />
      <View marginTop="spacing600">
        <SectionTitle marginHorizontal="spacing200">
          {i18n.t('howItWorksScreen.issueSubventionTitle')}
        </SectionTitle>
        <Issue
          lead={i18n.t('howItWorksScreen.issueSubventionDescription1_bold')}
          text={i18n.t('howItWorksScreen.issueSubventionDescription1')}
        />
        <Issue
          lead={i18n.t('howItWorksScreen.issueSubventionDescription2_bold')}
          text={i18n.t('howItWorksScreen.issueSubventionDescription2')}
        />
      </View>
      <FeedBackSection />
    </ScreenScrollable>
  );
}

function SectionTitle({ children, ...rest }: ViewProps & { children: string }) {
  return (
    <View {...rest}>
      <Text role="heading" variant="headingS" weight="semi-bold">
        {children}
      </Text>
    </View>
  );
}

function InfoSection({ title, description }: { title: string; description: string }) {
  return (
    <View paddingHorizontal="spacing200" marginTop="spacing600">
      <SectionTitle>{title}</SectionTitle>
      <Text variant="bodyM1" paddingTop="spacing100">
        {description}
      </Text>
    </View>
  );
}

function Issue({ lead, text }: { lead: string; text: string }) {
  return (
    <View
      marginTop="spacing200"
      paddingVertical="spacing200"
      paddingHorizontal="spacing300"
      backgroundColor="grey100"
    >
      <Text variant="bodyM1">
        <Text variant="bodyM1" weight="medium">
          {lead}
        </Text>{' '}
        {text}
      </Text>
    </View>
  );
}
