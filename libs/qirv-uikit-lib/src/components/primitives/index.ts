export { getFontFamily } from './getFontFamily';
export { KeyboardAvoidingView } from './KeyboardAvoidingView';
export { ProfileSection, type ProfileSectionProps } from './ProfileSection';
export { TestComponent } from './TestComponent';
export { Text, type TextProps } from './Text';
export { ThemeContext } from './ThemeContext';
export { Title, type TitleProps } from './Title';
export { useScreenSpacing, type ScreenSpacing } from './useScreenSpacing';
export { View, type ViewProps } from './View';
