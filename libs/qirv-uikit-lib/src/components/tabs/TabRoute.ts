export interface TabRoute {
  key: string;
  title?: string;
  accessibilityLabel?: string;
}
