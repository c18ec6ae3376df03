// Named exports only: with `export *`, every component's module would run at startup.
export {
  AlertModal,
  type AlertModalProps,
  type AlertModalRef,
  AlertModalType,
} from './components/alertModal';
export {
  AmountCard,
  type AmountCardProps,
  AmountCardContext,
  AmountCardDateExpirationLabel,
  type AmountCardDateExpirationLabelProps,
  AmountCardProgressContent,
  type AmountCardProgressContentProps,
  type QuickAction,
} from './components/amountCard';
export { Badge, type BadgeProps, BadgeSize } from './components/badge';
export {
  Banner,
  type BannerProps,
  BannerType,
  BaseBanner,
  type BaseBannerProps,
  IllustrationType,
  InfoBanner,
  type InfoBannerProps,
  useBannerColor,
} from './components/banner';
export { BannerCTA, type BannerCTAProps } from './components/bannerCTA';
export { Button, type ButtonProps, type ButtonVariant } from './components/button';
export { BaseCard, type BaseCardProps, Card, type CardProps } from './components/card';
export {
  Checkbox,
  type CheckboxProps,
  ControlPressable,
  DatePicker,
  type DatePickerProps,
  DateWheel,
  hasDateDialog,
  openDateDialog,
  type DateDialog,
  type DateWheelProps,
  FileUploader,
  type FileUploaderProps,
  FileUploaderAction,
  FileUploaderAnimatedSpinnerIcon,
  FileUploaderIcon,
  BaseRadio,
  BaseRadioInput,
  Radio,
  type RadioProps,
  RadioControllerContext,
  RadiosProvider,
  type RadiosProviderProps,
  CONTROL_CARD,
  ORIENTATION_CARD,
  SelectCard,
  type SelectCardProps,
  SelectCardContentText,
  SelectCardContext,
  SelectCardController,
  SelectCardHighlight,
  SelectCardIllustration,
  SelectInput,
  type SelectInputProps,
  SelectInputType,
  SimpleSelectInputItem,
  SimpleSelectInputMenu,
  DateInput,
  type DateInputProps,
  NumberInput,
  type NumberInputProps,
  TextArea,
  TextInput,
  type TextInputProps,
  Toggle,
  type ToggleProps,
} from './components/fields';
export { useFooter, useFooterHeight } from './components/footer';
export { AnimatedGauge, type AnimatedGaugeProps } from './components/gauge';
export {
  Header,
  type HeaderProps,
  HeaderAnimatable,
  type HeaderAnimatableProps,
  type HeaderOptions,
  TivraBackHeader,
  type TivraBackHeaderProps,
  TivraHeaderSubTitle,
  type TivraHeaderSubTitleProps,
  TivraHeaderTitle,
  type TivraHeaderTitleProps,
} from './components/header';
export { LinkCard, type LinkCardProps } from './components/linkCard';
export {
  ListItem,
  type ListItemProps,
  ListItemSize,
  ListItemContent,
  type ListItemContentProps,
  ListItemLeftIcon,
  ListItemLeftIconHighlighted,
  type ListItemLeftIconHighlightedProps,
  ListItemRightIcon,
  ListItemRightText,
  type ListItemRightTextProps,
} from './components/listItem';
export {
  PopOver,
  type PopOverProps,
  usePopOver,
  PopOverItem,
  type PopOverItemProps,
  PopOverMenu,
  PopOverProvider,
} from './components/popOver';
export {
  Icon,
  type IconProps,
  preventLineBreaks,
  ScreenScrollable,
  type ScreenScrollableProps,
  SVGSkia,
  type SVGSkiaProps,
  Text,
  type TextProps,
  View,
  type ViewProps,
} from './components/primitives';
export { SkiaShadow, type SkiaShadowProps, SkiaShadowVariants } from './components/shadow';
export {
  closePanels,
  Backdrop,
  ModalLayer,
  type ModalLayerProps,
  pressGuard,
  Sheet,
  SheetHost,
  type SheetProps,
  type SheetRef,
  SheetScrollView,
  useModalKeys,
} from './components/sheet';
export { SideModal, type SideModalProps, type SideModalRef } from './components/sideModal';
export { type SnackbarOptions, useSnackbars, SnackbarProviderV2 } from './components/snackbar';
export { Stepper, type StepperProps } from './components/stepper';
export {
  SwipeableItemList,
  type SwipeableItemListProps,
  SwipeableItemListAction,
  SwipeableItemListContext,
  type SwipeableRow,
  SwipeableItemListProvider,
  SwipeableItemListRightActions,
  type SwipeableAction,
} from './components/swipeableItemList';
export { SwipeButton, type SwipeButtonProps } from './components/swipeButton';
export { Tabs, type TabsProps } from './components/tabs';
export { Tag, type TagProps, TagSize, type TagVariant } from './components/tag';
export {
  type CoverPicture,
  WalletCard,
  type WalletCardProps,
  WalletCardContent,
  type WalletCardContentProps,
  WalletCardContentDefault,
  type WalletCardContentDefaultProps,
  WalletCardContentForFoodWithProgress,
  type WalletCardContentForFoodWithProgressProps,
} from './components/walletCard';
export { CaretLeft, CaretRight, Danger, DotsHorizontal, DotsVertical, Information } from './icons';
export {
  Theme,
  type ColorName,
  type RadiusName,
  type SpacingName,
  type TextVariant,
  ThemeContext,
  ThemeProvider,
  tivraTheme,
  useTheme,
} from './theme';
export {
  formatFontFamily,
  getFontWeight,
  useFontScale,
  useIsTextLarge,
  useRoomForText,
  useRowWrap,
  pressedProps,
  DATE_DDMMYYYY,
  DATE_MMYY,
  deleteWithMask,
  formatWithMask,
  cardNumberFormatter,
  onlyInteger,
  onlyNumber,
  type Mask,
  type MaskFunction,
  type MaskSlot,
  Patterns,
  upperFirst,
} from './utils';
export { useAutoPlay } from './components/motion/useAutoPlay';
export { type TransitionStyle, useTransition } from './components/motion/useTransition';
export { default as circleXmark } from './animations/circle-xmark.json';
export { type ControlLabels, ControlLabelsContext, englishLabels } from './ControlLabelsContext';
export { testIdPrefix } from './testIdPrefix';
