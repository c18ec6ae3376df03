export { ControlLabelsContext, type ControlLabels } from './ControlLabelsContext';
export { BottomModal, type BottomModalProps } from './sheet/BottomModal';
export {
  BottomModalV2,
  type BottomModalV2Props,
  type BottomModalV2Ref,
} from './sheet/BottomModalV2';
export {
  BottomSnackbarContext,
  type BottomSnackbarContextValue,
} from './snackbar/BottomSnackbarContext';
export { BottomSnackbarManager } from './snackbar/BottomSnackbarManager';
export { Snackbar, type SnackbarProps } from './snackbar/Snackbar';
export { SnackbarContext, type SnackbarContextValue } from './snackbar/SnackbarContext';
export { SnackbarManager } from './snackbar/SnackbarManager';
export { SnackbarType, type SnackbarConfig, type SnackbarEntry } from './snackbar/snackbarTypes';
export type { TabViewBarProps } from './tabs/TabBar';
export { TabBarItem, type TabBarItemProps } from './tabs/TabBarItem';
export { TabBarLabel, type TabBarLabelProps } from './tabs/TabBarLabel';
export { TabBarLabelBadge, type TabBarLabelBadgeProps } from './tabs/TabBarLabelBadge';
export { TabItem, type TabItemProps } from './tabs/TabItem';
export type { TabRoute } from './tabs/TabRoute';
export { Tabs, type TabsProps } from './tabs/Tabs';
export { TabView, type TabViewProps } from './tabs/TabView';
