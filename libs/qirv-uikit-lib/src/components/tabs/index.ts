export type { TabViewBarProps } from './TabBar';
export { TabBarItem, type TabBarItemProps } from './TabBarItem';
export { TabBarLabel, type TabBarLabelProps } from './TabBarLabel';
export { TabBarLabelBadge, type TabBarLabelBadgeProps } from './TabBarLabelBadge';
export { TabItem, type TabItemProps } from './TabItem';
export type { TabRoute } from './TabRoute';
export { Tabs, type TabsProps } from './Tabs';
export { TabView, type TabViewProps } from './TabView';
