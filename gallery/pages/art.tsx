import { useState, type ReactNode } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
} from 'react-native';
import { SvgXml } from 'react-native-svg';

import {
  Animation,
  Assets,
  TivraSpinner,
  type AnimationSource,
  type VectorPicture,
} from '@/assets';
import { WalletCard, WalletCardContentDefault } from '@tivra-uikit';

import { Section } from '../Section';

const wallets = ['GIFT_CARD', 'CULTURE_CARD', 'DISCOUNT', 'TRIP_AND_HOLIDAY', 'MOVIE_TICKET'];
const grants = ['GIFT_ENDOWMENT', 'CULTURE_ENDOWMENT', 'REIMBURSEMENT', 'ANCV', 'EVENT', 'OTHER'];

const tips = [
  ['MULTI_CAROUSEL_CADDIE', Assets.MULTI_CAROUSEL_CADDIE],
  ['MULTI_CAROUSEL_DIALOG', Assets.MULTI_CAROUSEL_DIALOG],
  ['MULTI_CAROUSEL_NO_CONTACT', Assets.MULTI_CAROUSEL_NO_CONTACT],
  ['FOOD_CAROUSEL_CARD_READER', Assets.FOOD_CAROUSEL_CARD_READER],
  ['FOOD_CAROUSEL_NO_CONTACT', Assets.FOOD_CAROUSEL_NO_CONTACT],
  ['FOOD_CAROUSEL_25_EUROS', Assets.FOOD_CAROUSEL_25_EUROS],
] as const;

const notices = [
  ['ERROR', Assets.ERROR],
  ['PLOT', Assets.PLOT],
  ['CONNECTION', Assets.CONNECTION],
  ['HIGH_FIVE', Assets.HIGH_FIVE],
  ['OFFER_WALL_LOADING', Assets.OFFER_WALL_LOADING],
  ['PURCHASE_SUCCESS', Assets.PURCHASE_SUCCESS],
] as const;

const steps = [
  ['FOOD_STEP_MAN_CARD', Assets.FOOD_STEP_MAN_CARD],
  ['FOOD_STEP_CODE_PIN', Assets.FOOD_STEP_CODE_PIN],
  ['FOOD_STEP_DISTRIBUTOR_CARD', Assets.FOOD_STEP_DISTRIBUTOR_CARD],
] as const;

const welcome = [
  ['WELCOME_SCREEN_BACKGROUND_1', Assets.WELCOME_SCREEN_BACKGROUND_1],
  ['WELCOME_SCREEN_BACKGROUND_2', Assets.WELCOME_SCREEN_BACKGROUND_2],
  ['WELCOME_SCREEN_BACKGROUND_3', Assets.WELCOME_SCREEN_BACKGROUND_3],
  ['WELCOME_SCREEN_BACKGROUND_4', Assets.WELCOME_SCREEN_BACKGROUND_4],
] as const;

const pictures: readonly (readonly [string, ImageSourcePropType, StyleProp<ImageStyle>])[] = [
  ['BACKGROUND_CATEGORIES', Assets.BACKGROUND_CATEGORIES, { width: 390, height: 300 }],
  ['FOOD_CARD_BACK', Assets.FOOD_CARD_BACK, { width: 358, height: 226 }],
  ['ON_BOARDING_TOP_UP', Assets.ON_BOARDING_TOP_UP, { width: 358, height: 220 }],
  ['TOP_UP_ACTIVATION_SUCCESS', Assets.TOP_UP_ACTIVATION_SUCCESS, { width: 358, height: 217 }],
  ['PARTNERSHIP_BANNER', Assets.PARTNERSHIP_BANNER, { width: 390, height: 200 }],
  ['DEFAULT_PLACEHOLDER_IMAGE', Assets.DEFAULT_PLACEHOLDER_IMAGE, { width: 160, height: 100 }],
  [
    'SUMMARY_TRANSACTION_PLACEHOLDER_BANNER_IMAGE',
    Assets.SUMMARY_TRANSACTION_PLACEHOLDER_BANNER_IMAGE,
    { width: 180, height: 108 },
  ],
  ['SHOP_DEFAULT_IMAGE', Assets.SHOP_DEFAULT_IMAGE, { width: 62, height: 62, borderRadius: 8 }],
  ['LOCK_WITH_GIRL', Assets.LOCK_WITH_GIRL, { width: 172, height: 172 }],
  ['SUMMARY_CARD_HELP_MODAL', Assets.SUMMARY_CARD_HELP_MODAL, { width: 160, height: 130 }],
  ['BANNER_INCOMPLETE_PERK', Assets.BANNER_INCOMPLETE_PERK, { width: 49, height: 91 }],
  ['BANNER_IN_PROGRESS_PERK', Assets.BANNER_IN_PROGRESS_PERK, { width: 49, height: 91 }],
  [
    'PARTNERSHIP_GRANTS_CREATE_CARD',
    Assets.PARTNERSHIP_GRANTS_CREATE_CARD,
    { width: 42, height: 42 },
  ],
  ['PARTNERSHIP_GRANTS_USE_CARD', Assets.PARTNERSHIP_GRANTS_USE_CARD, { width: 42, height: 42 }],
  ['HUMAN_EMPTY_MODULE', Assets.HUMAN_EMPTY_MODULE, { width: 220, height: 210 }],
];

const modules = require.context('../../src/assets/illustrations', false, /\.ts$/);
const spots = modules
  .keys()
  .flatMap((file) => Object.entries<string>(modules(file)))
  .filter(([, markup]) => !markup.includes('viewBox="0 0 358 82"'));

const loose = require.context(
  '../../src/assets/images',
  false,
  /(food_card|multi-card|game)[^@]*\.png$/,
);

function Piece({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.piece}>
      {children}
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

function Banner({ name, picture }: { name: string; picture: VectorPicture }) {
  return (
    <Piece name={name}>
      <View style={styles.banner}>
        <SvgXml xml={picture.markup} width={picture.width()} height={picture.height()} />
      </View>
    </Piece>
  );
}

/** A film that is played once, to its end notice. */
function Film({ name, source }: { name: string; source: AnimationSource }) {
  const [plays, setPlays] = useState(0);
  const [ends, setEnds] = useState(0);
  return (
    <Piece name={`${name}: ended ${ends} times`}>
      <Pressable onPress={() => setPlays((count) => count + 1)}>
        <Animation
          key={plays}
          source={source}
          loop={false}
          resizeMode="cover"
          onEnd={() => setEnds((count) => count + 1)}
          style={styles.screen}
        />
      </Pressable>
    </Piece>
  );
}

export default function Page() {
  return (
    <View>
      <Section title="Wallet banners">
        <View style={styles.row}>
          {wallets.map((type) => (
            <Banner key={type} name={type} picture={Assets.getWalletIllustrationV2(type)} />
          ))}
        </View>
      </Section>
      <Section title="Grant banners">
        <View style={styles.row}>
          {grants.map((type) => (
            <Banner key={type} name={type} picture={Assets.getSubventionIllustration(type)} />
          ))}
        </View>
      </Section>
      <Section title="Meal card banners">
        <View style={styles.row}>
          <Banner name="WALLET_FOOD_ILLUSTRATION" picture={Assets.WALLET_FOOD_ILLUSTRATION} />
          <Banner
            name="EMPTY_WALLET_FOOD_ILLUSTRATION"
            picture={Assets.EMPTY_WALLET_FOOD_ILLUSTRATION}
          />
        </View>
      </Section>
      <Section title="On wallet cards">
        <View style={styles.row}>
          {[false, true].map((isDisabled) => (
            <WalletCard
              key={String(isDisabled)}
              svg={Assets.getWalletIllustrationV2('GIFT_CARD')}
              isDisabled={isDisabled}
              width={358}
            >
              <WalletCardContentDefault title="Gift wallet" subTitle="120,00 €" />
            </WalletCard>
          ))}
        </View>
      </Section>
      <Section title="Spinner">
        <View style={styles.row}>
          <TivraSpinner size="small" />
          <View>
            <TivraSpinner size="medium" displayText />
          </View>
        </View>
      </Section>
      <Section title="Waiting">
        <View style={styles.row}>
          <Piece name="PURCHASE_ICON_ANIMATION">
            <Animation source={Assets.PURCHASE_ICON_ANIMATION} style={styles.purchase} />
          </Piece>
          <Piece name="PARTNERSHIP_SUCCESS, painted by layer">
            <Animation
              source={Assets.PARTNERSHIP_SUCCESS}
              colorFilters={[
                { layer: 'Calque de forme 4', color: '#1A1B1D' },
                { layer: 'Calque de forme 8', color: '#1A1B1D' },
                { layer: 'Calque de forme 7', color: '#E2E6E8' },
              ]}
              style={styles.ring}
            />
          </Piece>
          <Piece name="LOADING_DOTS">
            <Animation source={Assets.LOADING_DOTS} style={styles.dots} />
          </Piece>
        </View>
      </Section>
      <Section title="Notices">
        <View style={styles.row}>
          {notices.map(([name, source]) => (
            <Piece key={name} name={name}>
              <Animation source={source} style={styles.notice} />
            </Piece>
          ))}
        </View>
      </Section>
      <Section title="Card tips">
        <View style={styles.row}>
          {tips.map(([name, source]) => (
            <Piece key={name} name={name}>
              <Animation source={source} style={styles.tip} />
            </Piece>
          ))}
        </View>
      </Section>
      <Section title="Unblocking steps">
        <View style={styles.row}>
          {steps.map(([name, source]) => (
            <Piece key={name} name={name}>
              <Animation source={source} resizeMode="cover" style={styles.step} />
            </Piece>
          ))}
        </View>
      </Section>
      <Section title="Notifications">
        <View style={styles.row}>
          <Piece name="NOTIFICATIONS_MODAL">
            <Animation
              source={Assets.NOTIFICATIONS_MODAL}
              resizeMode="cover"
              style={styles.sheet}
            />
          </Piece>
          <Piece name="NOTIFICATIONS_MODAL_EN">
            <Animation
              source={Assets.NOTIFICATIONS_MODAL_EN}
              resizeMode="cover"
              style={styles.sheet}
            />
          </Piece>
        </View>
      </Section>
      <Section title="Onboarding">
        <View style={styles.row}>
          <Film name="ON_BOARDING_ANIMATION" source={Assets.ON_BOARDING_ANIMATION} />
          <Film name="ON_BOARDING_ANIMATION_EN" source={Assets.ON_BOARDING_ANIMATION_EN} />
        </View>
      </Section>
      <Section title="Pictures">
        <View style={styles.row}>
          {pictures.map(([name, source, style]) => (
            <Piece key={name} name={name}>
              <Image source={source} style={style} />
            </Piece>
          ))}
        </View>
      </Section>
      <Section title="Small pictures">
        <View style={styles.row}>
          {spots.map(([name, markup]) => (
            <Piece key={name} name={name}>
              <SvgXml xml={markup} />
            </Piece>
          ))}
        </View>
      </Section>
      <Section title="Cards and game">
        <View style={styles.row}>
          {loose.keys().map((file) => (
            <Piece key={file} name={file}>
              <Image source={loose<ImageSourcePropType>(file)} />
            </Piece>
          ))}
        </View>
      </Section>
      <Section title="Backdrops">
        <View style={styles.row}>
          <Piece name="BACKGROUND, shop header">
            <Image source={Assets.BACKGROUND} resizeMode="cover" style={styles.header} />
          </Piece>
          <Piece name="BACKGROUND, order summary">
            <Image source={Assets.BACKGROUND} resizeMode="stretch" style={styles.screen} />
          </Piece>
          <Piece name="EMPTY_SCREEN_BACKGROUND with HUMAN_EMPTY_MODULE">
            <View style={[styles.screen, styles.empty]}>
              <Image source={Assets.EMPTY_SCREEN_BACKGROUND} style={styles.emptyBackdrop} />
              <Image source={Assets.HUMAN_EMPTY_MODULE} />
            </View>
          </Piece>
        </View>
      </Section>
      <Section title="Welcome">
        <View style={styles.row}>
          {welcome.map(([name, source]) => (
            <Piece key={name} name={name}>
              <View style={styles.screen}>
                <Image source={source} style={styles.screen} />
                <Image source={Assets.TIVRA_LOGO_TEXT_WHITE} style={styles.logo} />
              </View>
            </Piece>
          ))}
        </View>
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'flex-end' },
  piece: { gap: 4 },
  name: { fontFamily: 'Inter-Regular', fontSize: 11, color: '#61666B' },
  banner: { width: 358, height: 82, borderRadius: 12, overflow: 'hidden' },
  purchase: { width: 120, height: 120 },
  ring: { width: 20, height: 20 },
  dots: { width: 240, height: 80 },
  notice: { width: 180, height: 100 },
  tip: { width: 64, height: 64 },
  step: { width: 390, height: 350 },
  sheet: { width: 358, height: 420 },
  screen: { width: 390, height: 844, overflow: 'hidden' },
  header: { width: 390, height: 228 },
  empty: { alignItems: 'center', justifyContent: 'center' },
  emptyBackdrop: { position: 'absolute', top: -200, width: 390, height: 650 },
  logo: { position: 'absolute', top: 59, left: 145, width: 100, height: 40 },
});
