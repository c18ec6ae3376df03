export { ActionsSheetTitle } from './ActionsSheetTitle';
export { AutoHeightImage, type AutoHeightImageProps } from './AutoHeightImage';
export { ButtonPair } from './ButtonPair';
export { CardCarousel } from './cards/CardCarousel';
export {
  ActionButtons,
  GenericActionButton,
  type GenericActionButtonProps,
} from './cards/GenericActionButton';
export { CardModalAction, type CardModalActionProps } from './CardModalAction';
export { CloseButton, type CloseButtonProps } from './CloseButton';
export {
  CollapsableDescriptionText,
  type CollapsableDescriptionTextProps,
} from './CollapsableDescriptionText';
export { ConfirmSheet, type ConfirmSheetProps } from './ConfirmSheet';
export { useCharacteristics } from './conditions/useCharacteristics';
export { CustomTrans, type CustomTransProps } from './CustomTrans';
export { CustomKeyboard, type CustomKeyboardProps } from './keypad/CustomKeyboard';
export { Divider } from './Divider';
export * from './documents';
export { getSubventionIcons } from './grants/getSubventionIcons';
export {
  SubventionRequestSummaryItem,
  type SubventionRequestSummaryItemProps,
} from './grants/SubventionRequestSummaryItem';
export { FieldMessage } from './FieldMessage';
export { useDebouncedError } from './useDebouncedError';
export { useErrorAccessibility } from './useErrorAccessibility';
export { InformativeBanner, type InformativeBannerProps } from './InformativeBanner';
export { Markdown, type MarkdownProps } from './markdown/Markdown';
export { NoticeCard, type NoticeCardProps } from './NoticeCard';
export * from './pages';
export { parallax } from './parallax';
export { RefreshControl } from './RefreshControl';
export {
  RefusalReasonLink,
  RefusalReasonModal,
  type RefusalReasonModalProps,
} from './RefusalReason';
export { SearchBar, type SearchBarProps } from './SearchBar';
export { SheetTitle } from './SheetTitle';
export { Skeleton, type SkeletonBlock, type SkeletonProps } from './Skeleton';
export { TextSheet } from './TextSheet';
export { RoundButton, type RoundButtonProps } from './RoundButton';
export { SnackbarAction } from './SnackbarAction';
export { useTileIcon, type TileTone } from './useTileIcon';
