export { Checkbox, type CheckboxProps } from './checkbox/Checkbox';
export { SimpleCheckbox, type SimpleCheckboxProps } from './checkbox/SimpleCheckbox';
export { Radio, type RadioProps } from './radio/Radio';
export { RadioController, type RadioControllerProps } from './radio/RadioController';
export { RadioControllerContext } from './radio/RadioControllerContext';
export { ListItems, type ListItemsProps } from './selectField/ListItems';
export { SelectField, type SelectFieldProps } from './selectField/SelectField';
export { SelectFieldContext } from './selectField/SelectFieldContext';
export { SelectFieldItem, type SelectFieldItemProps } from './selectField/SelectFieldItem';
export { Switch, type SwitchProps } from './switch/Switch';
export { SwitchV2, type SwitchV2Props } from './switch/SwitchV2';
export { MergeFields } from './textField/MergeFields';
export { MergeFieldsContext } from './textField/MergeFieldsContext';
export { SearchField, type SearchFieldProps } from './textField/SearchField';
export { TextField, type TextFieldProps } from './textField/TextField';
export {
  TextFieldController,
  type TextFieldControllerProps,
} from './textField/TextFieldController';
