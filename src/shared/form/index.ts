export { AddressFields, type AddressFieldsProps, type AddressValues } from './AddressFields';
export { amountBetween, isAmount, toAmountValue } from './amount';
export { FormArea, type FormAreaProps } from './FormArea';
export { FormAmountField, type FormAmountFieldProps } from './FormAmountField';
export { FormDateField, type FormDateFieldProps } from './FormDateField';
export { FormDocumentsField, type FormDocumentsFieldProps } from './FormDocumentsField';
export { FormPage, type FormPageProps } from './FormPage';
export { FormSelectField, type FormSelectFieldProps } from './FormSelectField';
export { FormTextField, type FormTextFieldProps } from './FormTextField';
export { PhoneFields, type PhoneFieldsProps } from './PhoneFields';
export {
  isValidPhoneNumber,
  joinPhoneNumber,
  splitPhoneNumber,
  toNationalNumber,
  type CountryCode,
  type PhoneValues,
} from './phoneNumber';
export { isEmail, isZipCode, maxLength, minLength, required, type Rule } from './rules';
export { ShippingAddressFields, toShippingValues } from './ShippingAddressFields';
export { useForm } from './useForm';
export { useSend, type SendOptions } from './useSend';
export { useBlockingSend } from './useBlockingSend';
