import { Platform, type TextInputProps } from 'react-native';

/** Where a card's gradient ends, in card widths; each platform blends it differently. */
export const GRADIENT_REACH = Platform.select({ android: 1, ios: 4, default: 2 });

/** Android draws the text of an input a little further to the left. */
export const INPUT_INSET = Platform.select({ android: 2, default: 0 });

/** On Android, React Native maps `address-line1` and `address-line2` to a region and a town. */
export const autoCompleteOverrides = Platform.select<
  Record<string, TextInputProps['autoComplete']>
>({
  android: { 'address-line1': 'street-address', 'address-line2': 'postal-address-extended' },
  default: {},
});

/** For an input with text, TalkBack ignores any label other than the placeholder. */
export const IS_LABELLED_BY_PLACEHOLDER = Platform.OS === 'android';
