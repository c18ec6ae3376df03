import { useNavigation } from '@react-navigation/native';
import { Image } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import type { ProfileStatus } from '@/data/profile';

import { BannerV2 } from '../BannerV2';

const banners = {
  IN_PROGRESS: {
    title: 'mySubventionScreen.inValidationPerkTitle',
    description: 'mySubventionScreen.inValidationPerkDescription',
    picture: Assets.BANNER_IN_PROGRESS_PERK,
  },
  INCOMPLETE: {
    title: 'mySubventionScreen.incompletePerkTitle',
    description: 'mySubventionScreen.incompletePerkDescription',
    picture: Assets.BANNER_INCOMPLETE_PERK,
  },
  VALIDATED: undefined,
  UNKNOWN: undefined,
} as const;

/** Explains that grants may be missing while the profile is incomplete or under review. */
export function MySubventionsBanner({ profileStatus }: { profileStatus: ProfileStatus }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const banner = banners[profileStatus];
  if (!banner) return null;
  return (
    <BannerV2
      title={i18n.t(banner.title)}
      description={i18n.t(banner.description)}
      leftComponent={
        <Image
          testID="tivra-my-subvention-banner-image"
          source={banner.picture}
          style={{ width: 49, height: 91 }}
        />
      }
      paddingVertical="0"
      paddingLeft="0"
      marginBottom="0"
      style={{ backgroundColor: '#FDF7EC' }}
      onPress={() => navigation.navigate('AccountStack', { screen: 'PersonalInformationDetail' })}
    />
  );
}
