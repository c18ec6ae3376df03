import type { FieldPath, FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { SelectField, SelectFieldItem } from '@qirv-uikit';

import { FieldMessage } from '../components/FieldMessage';
import { useField, type FieldBinding } from './useField';

export interface FormSelectFieldProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
  Item,
> extends FieldBinding<Values, Name, Item> {
  label: string;
  items: readonly Item[];
  /** An item's label, in the list and in the field. */
  getLabel: (item: Item) => string;
}

/** A select field. Its form value is the selected item itself. */
export function FormSelectField<Values extends FieldValues, Name extends FieldPath<Values>, Item>({
  control,
  name,
  rules,
  label,
  items,
  getLabel,
}: FormSelectFieldProps<Values, Name, Item>) {
  const { message, messageId, errorProps, validate } = useField({ control, name, rules });
  return (
    <View>
      <SelectField
        control={control}
        name={name}
        rules={{ validate }}
        placeholder={label}
        errorProps={errorProps}
        items={items}
        displayKeyLabel={getLabel}
        renderItem={({ item }) => <SelectFieldItem item={item} itemLabel={getLabel(item)} />}
      />
      <FieldMessage id={messageId}>{message}</FieldMessage>
    </View>
  );
}
