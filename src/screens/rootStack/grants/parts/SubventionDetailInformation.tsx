import { View, type ViewProps } from '@qirv-uikit';
import { SkiaShadow } from '@tivra-uikit';

/** White card for a grant's details. */
export const SubventionDetailInformation = (props: ViewProps) => (
  <SkiaShadow>
    <View
      padding="spacing150"
      borderWidth={1}
      borderColor="neutralOutlineLow"
      borderRadius="radii200"
      backgroundColor="white"
      {...props}
    />
  </SkiaShadow>
);
