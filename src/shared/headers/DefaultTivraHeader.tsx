/*
 * Draws a screen's header with a title, a subtitle and an optional component below it. A title
 * from the caller goes before the route's, and a `centralComponent` replaces the title altogether.
 * Other props pass through to `Header`.
 */
import type { ReactNode } from 'react';

import { useScreenSpacing } from '@qirv-uikit';
import { Header, TivraHeaderSubTitle, TivraHeaderTitle, useTheme, View } from '@tivra-uikit';

import type { StackHeaderProps } from './headerProps';

export interface DefaultTivraHeaderProps extends StackHeaderProps {
  /** Overrides the route's title. */
  title?: string;
  /** Accessibility label, for a title that contains symbols. */
  titleLabel?: string;
  subTitle?: string;
  /** Shown below the subtitle. */
  subTitleComponent?: ReactNode;
}

/** The header of most screens: `header: (props) => <DefaultTivraHeader {...props} />`. */
export function DefaultTivraHeader({
  options,
  title,
  titleLabel,
  subTitle,
  subTitleComponent,
  centralComponent,
  style,
  route: _route,
  navigation: _navigation,
  back: _back,
  ...rest
}: DefaultTivraHeaderProps) {
  const { colors } = useTheme();
  const { isLarge } = useScreenSpacing();
  // `headerTitle` can also be a function that renders a title, which gives no text to show here.
  const routeTitle = typeof options?.headerTitle === 'string' ? options.headerTitle : '';
  // `??` keeps an empty `title`, which hides the route's title. `ProgressTivraHeader` passes one
  // on screens that are not a step.
  const shownTitle = title ?? routeTitle;

  // `route`, `navigation` and `back` were taken out of `rest`, so they do not reach `Header`.
  return (
    <Header
      options={options}
      centralComponent={
        centralComponent ??
        (shownTitle ? (
          <TivraHeaderTitle
            title={shownTitle}
            aria-label={titleLabel}
            withPadding={isLarge}
            numberOfLines={2}
            maxFontSizeMultiplier={1.3}
            style={options?.headerTitleStyle}
          />
        ) : undefined)
      }
      style={style ?? { backgroundColor: colors.neutralBackgroundBase }}
      {...rest}
    >
      {subTitle && <TivraHeaderSubTitle subTitle={subTitle} />}
      {subTitleComponent && <View marginTop="100">{subTitleComponent}</View>}
    </Header>
  );
}
