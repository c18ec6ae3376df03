import { Text } from '@qirv-uikit';

/** What is wrong with a field, under it; screen readers say it as it appears. */
export const FieldMessage = ({ children }: { children?: string }) =>
  children ? (
    <Text role="alert" variant="bodyS2" color="orange500" marginTop="spacing50">
      {children}
    </Text>
  ) : null;
