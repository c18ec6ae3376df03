import { useEffect } from 'react';
import { SvgXml } from 'react-native-svg';

import { useLocalization } from '@/core/localization';
import { Button, getFontFamily, Text, View, type ViewProps } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

export interface GenericEmptyStateProps extends ViewProps {
  title?: string;
  description?: string;
  labelCTA?: string;
  /** An SVG document, drawn at its own size. */
  icon?: string;
  /** The button is shown only if this is set. */
  onPress?: () => void;
  onShowed?: () => void;
}

/** Empty state of a list within a screen. */
export function GenericEmptyState({
  title,
  description,
  labelCTA,
  icon,
  onPress,
  onShowed,
  ...rest
}: GenericEmptyStateProps) {
  const { i18n } = useLocalization();
  const { fontFamily } = useTheme();

  useEffect(() => {
    onShowed?.();
  }, [onShowed]);

  return (
    <View testID="tivra-generic-empty-state" flex={1} justifyContent="center" {...rest}>
      {icon && (
        <View aria-hidden alignItems="center" marginBottom="spacing300">
          <SvgXml xml={icon} />
        </View>
      )}
      {title && (
        <Text
          role="heading"
          variant="headingS"
          color="grey700"
          textAlign="center"
          {...getFontFamily(fontFamily.bricolage, 'medium')}
        >
          {title}
        </Text>
      )}
      {description && (
        <Text
          variant="bodyM1"
          color="grey700"
          textAlign="center"
          marginTop={title ? 'spacing100' : undefined}
        >
          {description}
        </Text>
      )}
      {onPress && (
        <Button
          testID="tivra-generic-empty-state-cta"
          variant="small"
          marginTop="spacing400"
          label={labelCTA ?? i18n.t('genericEmptyState.default.labelCTA')}
          onPress={onPress}
        />
      )}
    </View>
  );
}
