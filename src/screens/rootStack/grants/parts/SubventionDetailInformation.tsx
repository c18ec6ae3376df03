import { View, type ViewProps } from '@qirv-uikit';
import { SkiaShadow } from '@tivra-uikit';

/** A white card for what is good to know of a grant. */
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
