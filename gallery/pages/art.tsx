/*
 * Shows the artwork of the app: banners, animations, pictures and images that are loaded straight
 * from the asset folders. The types at the top split the keys of Assets into animations and
 * pictures, and the two records typed with them hold the props or size for each name. ArtPage
 * walks over those records and looks the sources up in Assets by the same name. Illustrations and
 * other images come from require.context instead, so files that match the patterns appear without
 * being listed. Only the animation players hold state, each its own.
 */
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
  type AnimationProps,
  type AnimationSource,
  type VectorPicture,
} from '@/assets';
import { WalletCard, WalletCardContentDefault } from '@tivra-uikit';

import { Section } from '../Section';

/**
 * Inferred as string[], so these reach getWalletIllustrationV2 as plain strings. Each one is also
 * the caption and the React key of its banner, so a duplicate would clash.
 */
const walletTypes = ['GIFT_CARD', 'CULTURE_CARD', 'DISCOUNT', 'TRIP_AND_HOLIDAY', 'MOVIE_TICKET'];
/**
 * Passed to getSubventionIllustration in the same way; the order here is the order on the page.
 */
const grantTypes = [
  'GIFT_ENDOWMENT',
  'CULTURE_ENDOWMENT',
  'REIMBURSEMENT',
  'ANCV',
  'EVENT',
  'OTHER',
];

/**
 * These two are SVG markup with a width and a height, drawn by Banner. They are taken out of
 * AssetName because the picture list draws with Image, which needs an image source.
 */
type BannerName = 'WALLET_FOOD_ILLUSTRATION' | 'EMPTY_WALLET_FOOD_ILLUSTRATION';
/**
 * Functions that return a picture for a type, so they have no size or source of their own to list.
 */
type MethodName = 'getWalletIllustrationV2' | 'getSubventionIllustration';
/**
 * The keys of Assets that can be drawn by name alone. A class used as a value also has a
 * "prototype" key, which is no asset and is excluded too.
 */
type AssetName = Exclude<keyof typeof Assets, 'prototype' | BannerName | MethodName>;
/**
 * Maps each asset name to itself if its value is an AnimationSource and to never otherwise.
 * Indexing the result with AssetName turns it into a union, from which never drops out, so just
 * the animation names remain.
 */
type AnimationName = {
  [Name in AssetName]: (typeof Assets)[Name] extends AnimationSource ? Name : never;
}[AssetName];
/**
 * Whatever is not an animation counts as a picture. Since both records below must have an entry
 * for each name of their type, an asset added to Assets fails the type check until it gets its
 * props or size here.
 */
type PictureName = Exclude<AssetName, AnimationName>;

/**
 * Object.keys returns string[], which can't index Assets. The type predicate narrows the names
 * back to Key; the test itself lets them all through, as they come from the same record. The order
 * of the record is kept, so it decides the order on the page.
 */
const keysOf = <Key extends string>(record: Record<Key, unknown>) =>
  Object.keys(record).filter((key): key is Key => key in record);

// How the app shows its animations, by where they appear.
const tip = { style: { width: 64, height: 64 } };
/**
 * Leaves out loop and resizeMode, so the defaults of Animation apply.
 */
const notice = { style: { width: 180, height: 100 } };
/**
 * Without "as const", resizeMode would widen to string and no longer fit the type of the prop.
 */
const step = { style: { width: 390, height: 350 }, resizeMode: 'cover' } as const;
/**
 * With loop off, the animation doesn't repeat even before the first press.
 */
const sheet = { style: { width: 358, height: 420 }, resizeMode: 'cover', loop: false } as const;
const screen = { style: { width: 390, height: 844 }, resizeMode: 'cover', loop: false } as const;

/** Each animation with the size and props that the app uses. */
const animations: Record<AnimationName, Omit<AnimationProps, 'source'>> = {
  TIVRA_SPINNER: { style: { width: 120, height: 120 }, resizeMode: 'cover' },
  PURCHASE_ICON_ANIMATION: { style: { width: 120, height: 120 }, resizeMode: 'cover' },
  LOADING_DOTS: { style: { width: 240, height: 80 } },
  PARTNERSHIP_SUCCESS: {
    style: { width: 20, height: 20 },
    colorFilters: [
      { layer: 'Calque de forme 4', color: '#1A1B1D' },
      { layer: 'Calque de forme 8', color: '#1A1B1D' },
      { layer: 'Calque de forme 7', color: '#E2E6E8' },
    ],
  },
  ERROR: notice,
  PLOT: notice,
  CONNECTION: notice,
  HIGH_FIVE: { style: { width: 120, height: 80 } },
  OFFER_WALL_LOADING: notice,
  PURCHASE_SUCCESS: { style: { width: 180, height: 180 } },
  MULTI_CAROUSEL_CADDIE: tip,
  MULTI_CAROUSEL_DIALOG: tip,
  MULTI_CAROUSEL_NO_CONTACT: tip,
  FOOD_CAROUSEL_CARD_READER: tip,
  FOOD_CAROUSEL_NO_CONTACT: tip,
  FOOD_CAROUSEL_25_EUROS: tip,
  FOOD_STEP_MAN_CARD: step,
  FOOD_STEP_CODE_PIN: step,
  FOOD_STEP_DISTRIBUTOR_CARD: step,
  NOTIFICATIONS_MODAL: sheet,
  NOTIFICATIONS_MODAL_EN: sheet,
  ON_BOARDING_ANIMATION: screen,
  ON_BOARDING_ANIMATION_EN: screen,
};

/**
 * The size at which each picture is drawn. Image gets this as its style, so an entry can also
 * carry a corner radius or a background colour, as SHOP_DEFAULT_IMAGE and TIVRA_LOGO_TEXT_WHITE
 * do.
 */
const pictures: Record<PictureName, StyleProp<ImageStyle>> = {
  BACKGROUND_CATEGORIES: { width: 390, height: 300 },
  FOOD_CARD_BACK: { width: 358, height: 226 },
  ON_BOARDING_TOP_UP: { width: 358, height: 220 },
  TOP_UP_ACTIVATION_SUCCESS: { width: 358, height: 217 },
  PARTNERSHIP_BANNER: { width: 390, height: 200 },
  DEFAULT_PLACEHOLDER_IMAGE: { width: 160, height: 100 },
  SUMMARY_TRANSACTION_PLACEHOLDER_BANNER_IMAGE: { width: 180, height: 108 },
  SHOP_DEFAULT_IMAGE: { width: 62, height: 62, borderRadius: 8 },
  LOCK_WITH_GIRL: { width: 172, height: 172 },
  SUMMARY_CARD_HELP_MODAL: { width: 160, height: 130 },
  BANNER_INCOMPLETE_PERK: { width: 49, height: 91 },
  BANNER_IN_PROGRESS_PERK: { width: 49, height: 91 },
  PARTNERSHIP_GRANTS_CREATE_CARD: { width: 42, height: 42 },
  PARTNERSHIP_GRANTS_USE_CARD: { width: 42, height: 42 },
  TIVRA_LOGO_TEXT_WHITE: { width: 100, height: 40, backgroundColor: '#E84545' },
  HUMAN_EMPTY_MODULE: { width: 220, height: 210 },
  EMPTY_SCREEN_BACKGROUND: { width: 390, height: 650 },
  BACKGROUND: { width: 390, height: 228 },
  WELCOME_SCREEN_BACKGROUND_1: { width: 390, height: 844 },
  WELCOME_SCREEN_BACKGROUND_2: { width: 390, height: 844 },
  WELCOME_SCREEN_BACKGROUND_3: { width: 390, height: 844 },
  WELCOME_SCREEN_BACKGROUND_4: { width: 390, height: 844 },
};

/**
 * The bundler resolves this call at build time, so its arguments must stay literals. The false
 * keeps subfolders out. Calling the context with a key gives that module, whose exports are then
 * read as pairs of name and markup; an export that isn't a string would break the filter on its
 * markup.
 */
const illustrations = require.context('../../src/assets/illustrations', false, /\.ts$/);
/** The illustrations that are not banners, which have their own sections. */
const smallPictures = illustrations
  .keys()
  .flatMap((file) => Object.entries<string>(illustrations(file)))
  .filter(([, markup]) => !markup.includes('viewBox="0 0 358 82"'));

/** Images that are not in `Assets`, without their @2x and @3x variants. */
const otherImages = require.context(
  '../../src/assets/images',
  false,
  /(food_card|multi-card|game)[^@]*\.png$/,
);

/**
 * The caption stands below the content, so rows aligned at the bottom keep their captions level
 * when the contents differ in height.
 */
function Captioned({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.captioned}>
      {children}
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

/**
 * width and height are functions on the picture and have to be called. The box around the SVG has
 * a fixed size and clips, which gives the banner its rounded corners.
 */
function Banner({ name, picture }: { name: string; picture: VectorPicture }) {
  return (
    <Captioned name={name}>
      <View style={styles.banner}>
        <SvgXml xml={picture.markup} width={picture.width()} height={picture.height()} />
      </View>
    </Captioned>
  );
}

/** Plays as in the app; after a press, only once. */
function AnimationPlayer({ name }: { name: AnimationName }) {
  // Serves as the key of Animation as well as a counter. A press from 0 to 1 changes the key, so
  // React discards the old player and mounts a new one that starts from the beginning.
  const [playCount, setPlayCount] = useState(0);
  // Kept outside the keyed Animation, so the count goes on across replays instead of falling back
  // to 0.
  const [endCount, setEndCount] = useState(0);
  // The order of the spreads matters: the loop override comes after the entry from animations and
  // so wins over it. Before the first press the override is an empty object, and the entry's own
  // setting holds.
  return (
    <Captioned name={`${name}: ended ${endCount} times`}>
      <Pressable
        role="button"
        aria-label={`Play ${name} once`}
        onPress={() => setPlayCount((count) => count + 1)}
      >
        <Animation
          key={playCount}
          {...animations[name]}
          {...(playCount > 0 ? { loop: false } : {})}
          source={Assets[name]}
          onEnd={() => setEndCount((count) => count + 1)}
        />
      </Pressable>
    </Captioned>
  );
}

/**
 * The names in the records are typed, so Assets[name] is known to be an image source in the
 * picture section and an animation source in the players. Small pictures are keyed by export name,
 * which therefore has to be unique across the illustration files.
 */
export function ArtPage() {
  // The wallet card is drawn once enabled and once disabled with the same banner. A boolean is no
  // valid key type in React, hence the String call.
  return (
    <View>
      <Section title="Wallet banners">
        <View style={styles.row}>
          {walletTypes.map((type) => (
            <Banner key={type} name={type} picture={Assets.getWalletIllustrationV2(type)} />
          ))}
          <Banner
            name="A second one of gifts"
            picture={Assets.getWalletIllustrationV2('GIFT_CARD', true)}
          />
        </View>
      </Section>
      <Section title="Grant banners">
        <View style={styles.row}>
          {grantTypes.map((type) => (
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
      <Section title="Animations">
        <View style={styles.row}>
          {keysOf(animations).map((name) => (
            <AnimationPlayer key={name} name={name} />
          ))}
        </View>
      </Section>
      <Section title="Pictures">
        <View style={styles.row}>
          {keysOf(pictures).map((name) => (
            <Captioned key={name} name={name}>
              <Image source={Assets[name]} style={pictures[name]} />
            </Captioned>
          ))}
        </View>
      </Section>
      <Section title="Small pictures">
        <View style={styles.row}>
          {smallPictures.map(([name, markup]) => (
            <Captioned key={name} name={name}>
              <SvgXml xml={markup} />
            </Captioned>
          ))}
        </View>
      </Section>
      <Section title="Cards and game">
        <View style={styles.row}>
          {otherImages.keys().map((file) => (
            <Captioned key={file} name={file}>
              <Image source={otherImages<ImageSourcePropType>(file)} />
            </Captioned>
          ))}
        </View>
      </Section>
    </View>
  );
}

/**
 * The banner box of 358 by 82 matches the viewBox that smallPictures filters out. If banners get
 * another size, change both, or they will show up among the small pictures as well.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'flex-end' },
  captioned: { gap: 4 },
  // Tabular digits, so that the layout doesn't shift when the counter changes.
  name: {
    fontFamily: 'Inter-Regular',
    fontSize: 11,
    fontVariant: ['tabular-nums'],
    color: '#61666B',
  },
  banner: { width: 358, height: 82, borderRadius: 12, overflow: 'hidden' },
});
