export { DefaultTivraHeader, type DefaultTivraHeaderProps } from './DefaultTivraHeader';
export { FloatingHeader } from './FloatingHeader';
export type { StackHeaderOptions, StackHeaderProps } from './headerProps';
export { ProgressTivraHeader, type ProgressTivraHeaderProps } from './ProgressTivraHeader';
export { Stepper, type StepperProps } from './Stepper';
export { TivraBackHeader, type TivraBackHeaderProps } from './TivraBackHeader';
export { TivraHeader, type TivraHeaderProps } from './TivraHeader';
export { TivraHeaderSubTitle, type TivraHeaderSubTitleProps } from './TivraHeaderSubTitle';
export { TivraHeaderTitle, type TivraHeaderTitleProps } from './TivraHeaderTitle';
