import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';

import { ButtonPair } from '@/shared/components';
import { BottomModalV2, Button, Text, View, type BottomModalV2Ref } from '@qirv-uikit';

export interface BottomModalValidationProps {
  ref: Ref<BottomModalV2Ref>;
  title: string;
  description?: string;
  /** Between the description and the buttons. */
  children?: ReactNode;
  primaryLabel: string;
  primaryCallback: () => void;
  loading: boolean;
  disabledPrimary?: boolean;
  /** Label of the button that only closes the sheet. */
  secondaryLabel: string;
}

/** Asks for confirmation of an action on a card. The caller closes the sheet once it is done. */
export function BottomModalValidation({
  ref,
  title,
  description,
  children,
  primaryLabel,
  primaryCallback,
  loading,
  disabledPrimary = false,
  secondaryLabel,
}: BottomModalValidationProps) {
  const sheet = useRef<BottomModalV2Ref>(null);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: close,
    close,
  }));
  return (
    <BottomModalV2 ref={sheet} accessibilityLabel={title}>
      <Text role="heading" variant="headingS" weight="bold" marginTop="spacing100">
        {title}
      </Text>
      {description && (
        <Text variant="bodyM1" color="grey800" marginTop="spacing200">
          {description}
        </Text>
      )}
      {children}
      <View marginTop="spacing500" marginBottom="spacing200">
        <ButtonPair>
          <Button
            type="tertiary"
            testID="tivra-component-bottom-modal-secondary-cta"
            label={secondaryLabel}
            onPress={close}
          />
          <Button
            testID="tivra-component-bottom-modal-primary-cta"
            label={primaryLabel}
            isLoading={loading}
            disable={disabledPrimary}
            disabled={loading}
            onPress={primaryCallback}
          />
        </ButtonPair>
      </View>
    </BottomModalV2>
  );
}
