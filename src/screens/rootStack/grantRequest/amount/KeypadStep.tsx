import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import {
  CustomKeyboard,
  FieldMessage,
  useDebouncedError,
  useErrorAccessibility,
  type CustomKeyboardProps,
} from '@/shared/components';
import { Text, TextField, useScreenSpacing, View } from '@qirv-uikit';

interface KeypadStepProps extends Pick<
  CustomKeyboardProps,
  'commaTile' | 'labelCTA' | 'loadingCta' | 'onPress'
> {
  title: string;
  entry: string;
  onEntry: (entry: string) => void;
  /** The entry's validation error. */
  message?: string;
  /** Shown below the field while there is no error. */
  hint?: string;
  placeholder?: string;
  prefix?: string;
  testID: string;
  /** Between the field and the keypad. */
  children?: ReactNode;
}

/** A step that asks for a number, typed on the app's own keypad or on a hardware keyboard. */
export function KeypadStep({
  title,
  entry,
  onEntry,
  message,
  hint,
  placeholder,
  prefix,
  testID,
  children,
  ...keypad
}: KeypadStepProps) {
  const { margin } = useScreenSpacing();
  const { message: visibleMessage, onTyping } = useDebouncedError(message);
  const { id, errorProps } = useErrorAccessibility(visibleMessage);

  function changeEntry(text: string) {
    onTyping();
    onEntry(text);
  }

  return (
    <View flex={1} backgroundColor="white">
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingHorizontal: margin, paddingVertical: 16 }}
      >
        <Text role="heading" variant="headingS" marginBottom="spacing200">
          {title}
        </Text>
        <TextField
          autoFocus
          inputMode="none"
          aria-label={title}
          testID={testID}
          placeholder={placeholder}
          prefix={prefix && <Text variant="bodyS2">{prefix}</Text>}
          value={entry}
          onChangeText={changeEntry}
          error={visibleMessage !== undefined}
          {...errorProps}
        />
        <FieldMessage id={id}>{visibleMessage}</FieldMessage>
        {hint && !visibleMessage && (
          <Text variant="bodyS2" marginTop="spacing50" color="grey600">
            {hint}
          </Text>
        )}
        {children}
      </ScrollView>
      <CustomKeyboard
        {...keypad}
        disableShadow
        value={entry}
        onValue={changeEntry}
        disableCTA={!entry || message !== undefined}
      />
    </View>
  );
}
