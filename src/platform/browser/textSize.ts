import {
  PixelRatio,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native';

import { tabStorage } from '@/platform/browser/storage';

const TEXT_KEY = 'tivra.text';
const DEFAULT_FONT_SIZE = 16;

type Props = TextProps | TextInputProps;
type TextComponent = { render: (props: Props, ref: unknown) => unknown };

/** "?text=2" applies until the tab is closed. Otherwise it is the font size set in the browser. */
function readTextScale(): number {
  const requestedScale = new URLSearchParams(location.search).get('text');
  if (requestedScale) tabStorage.setItem(TEXT_KEY, requestedScale);
  const browserFontSize = parseFloat(getComputedStyle(document.documentElement).fontSize);
  return Number(tabStorage.getItem(TEXT_KEY)) || browserFontSize / DEFAULT_FONT_SIZE || 1;
}

function enlarge(props: Props, scale: number): Props {
  const { fontSize, lineHeight } = StyleSheet.flatten(props.style) ?? {};
  const maxScale = props.maxFontSizeMultiplier ?? 0;
  const factor = maxScale >= 1 ? Math.min(maxScale, scale) : scale;
  if (props.allowFontScaling === false || !fontSize) return props;
  const larger = { fontSize: fontSize * factor, lineHeight: lineHeight && lineHeight * factor };
  return { ...props, style: [props.style, larger] };
}

/**
 * Simulates a phone's font scale, which React Native doesn't support in browsers. Does nothing at
 * the default size, so that it costs nothing there.
 */
export function emulateFontScale(): void {
  const scale = readTextScale();
  if (scale === 1) return;
  PixelRatio.getFontScale = () => scale;
  for (const component of [Text, TextInput] as unknown as TextComponent[]) {
    const { render } = component;
    component.render = (props, ref) => render(enlarge(props, scale), ref);
  }
}
