import { useEffect, useEffectEvent, useRef, useState, type Ref } from 'react';
import { Pressable } from 'react-native';

import { useLocalization } from '@/core/localization';
import { SheetTitle } from '@/shared/components';
import { getRowKeys } from '@/shared/getRowKeys';
import { BottomModalV2, type BottomModalV2Ref, Button, Text, View } from '@qirv-uikit';

import type { EligibleChild } from '../rules/beneficiaries';

interface SubventionChildrenAndUsageBottomModalProps {
  ref: Ref<BottomModalV2Ref>;
  childrenAvailable: readonly EligibleChild[];
  /** Only one request is allowed: warn the user before it starts. */
  singleUse: boolean;
  /** No request is possible any more, e.g. because another phone has made it. */
  isUnavailable: boolean;
  /** Called if the sheet is open while `isUnavailable`. */
  onUnavailable: () => void;
  /** Checks whether the single request is still possible. */
  checkAvailability: (roUuid?: string) => Promise<boolean>;
  /** Called with the chosen child's id if the grant is for children. */
  handleOnPress: (roUuid?: string) => void;
}

/** Asks which child the request is for, and warns if it is the only one allowed. */
export function SubventionChildrenAndUsageBottomModal({
  ref,
  childrenAvailable,
  singleUse,
  isUnavailable,
  onUnavailable,
  checkAvailability,
  handleOnPress,
}: SubventionChildrenAndUsageBottomModalProps) {
  const [chosenId, setChosenId] = useState<string>();
  const isChosen = childrenAvailable.some(({ child }) => child.rightsOwner?.id === chosenId);
  const isChoosing = childrenAvailable.length > 0 && !isChosen;
  return (
    <BottomModalV2 ref={ref} onDismiss={() => setChosenId(undefined)}>
      {isUnavailable ? (
        <Unavailable onOpen={onUnavailable} />
      ) : isChoosing ? (
        <ChildChoice
          childrenAvailable={childrenAvailable}
          onChoose={singleUse ? setChosenId : handleOnPress}
        />
      ) : (
        <UsageWarning
          check={() => checkAvailability(chosenId)}
          onContinue={() => handleOnPress(chosenId)}
        />
      )}
    </BottomModalV2>
  );
}

interface ChildChoiceProps {
  childrenAvailable: readonly EligibleChild[];
  onChoose: (roUuid: string) => void;
}

function ChildChoice({ childrenAvailable, onChoose }: ChildChoiceProps) {
  const { i18n } = useLocalization();
  const keys = getRowKeys(childrenAvailable, ({ child }) => child.rightsOwner?.id);
  return (
    <View gap="spacing200">
      <SheetTitle emoji="👨‍👩‍👧‍👦" title={i18n.t('mySubventionsDetailScreen.childrenModal.title')} />
      {childrenAvailable.map(({ child: { rightsOwner } }, index) => (
        <Pressable
          key={keys[index]}
          role="button"
          onPress={() => rightsOwner?.id && onChoose(rightsOwner.id)}
        >
          <View padding="spacing200" borderWidth={1} borderColor="grey300" borderRadius="radii100">
            <Text variant="bodyL" textAlign="center">
              {rightsOwner?.firstname}
            </Text>
          </View>
        </Pressable>
      ))}
    </View>
  );
}

/** Reports that the sheet is open, since its content only renders then. */
function Unavailable({ onOpen }: { onOpen: () => void }) {
  const reportOpen = useEffectEvent(onOpen);
  useEffect(() => reportOpen(), []);
  return null;
}

interface UsageWarningProps {
  check: () => Promise<boolean>;
  onContinue: () => void;
}

function UsageWarning({ check, onContinue }: UsageWarningProps) {
  const { i18n } = useLocalization();
  const isMounted = useRef(true);
  const [isChecking, setIsChecking] = useState(false);
  useEffect(() => () => void (isMounted.current = false), []);

  async function goToNextStep() {
    setIsChecking(true);
    const isPossible = await check();
    setIsChecking(false);
    if (isPossible && isMounted.current) onContinue();
  }

  return (
    <View gap="spacing200">
      <SheetTitle emoji="☝️" title={i18n.t('mySubventionsDetailScreen.modal.title')} />
      <Text variant="bodyM1" textAlign="center">
        {i18n.t('mySubventionsDetailScreen.modal.description')}
      </Text>
      <Button
        label={i18n.t('mySubventionsDetailScreen.modal.labelCTA')}
        isLoading={isChecking}
        onPress={() => void goToNextStep()}
      />
    </View>
  );
}
