import type { ReactNode } from 'react';
import { useState } from 'react';

import { testIdPrefix } from '../../testIdPrefix';
import { Card, type CardProps } from '../card';
import { PressedContent } from '../card/PressedContent';
import { shadowStyle } from '../shadow/shadowStyle';
import { BannerCTAContent, type BannerCTAContentProps } from './BannerCTAContent';

export interface BannerCTAProps
  extends Omit<CardProps, 'variant' | 'children'>, Partial<BannerCTAContentProps> {
  disableShadow?: boolean;
  /** In place of the icon, the texts and the action. */
  children?: ReactNode;
}

/** Notice that is pressable as a whole; its last row only hints at the action. */
export function BannerCTA({
  variant = 'bannerCTAInformation',
  svg,
  largeSVG,
  title,
  description,
  ctaLabel,
  disableShadow = false,
  style,
  children,
  onPressIn,
  onPressOut,
  ...rest
}: BannerCTAProps) {
  const [isPressed, setPressed] = useState(false);
  return (
    <Card
      testID={`${testIdPrefix}banner-cta`}
      variant={variant}
      style={[!disableShadow && shadowStyle('minimum'), style]}
      onPressIn={(event) => {
        setPressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        setPressed(false);
        onPressOut?.(event);
      }}
      {...rest}
    >
      <PressedContent
        testID={`${testIdPrefix}banner-cta-animated`}
        isPressed={isPressed}
        opacity={0.75}
      >
        {children ?? (
          <BannerCTAContent
            variant={variant}
            svg={svg}
            title={title}
            description={description}
            ctaLabel={ctaLabel}
            largeSVG={largeSVG}
          />
        )}
      </PressedContent>
    </Card>
  );
}
