export { Header, type HeaderProps } from './Header';
export { HeaderAnimatable, type HeaderAnimatableProps } from './HeaderAnimatable';
export type { HeaderOptions } from './HeaderOptions';
export { TivraBackHeader, type TivraBackHeaderProps } from './TivraBackHeader';
export { TivraHeaderSubTitle, type TivraHeaderSubTitleProps } from './TivraHeaderSubTitle';
export { TivraHeaderTitle, type TivraHeaderTitleProps } from './TivraHeaderTitle';
