/*
 * Shows a bottom sheet with one row per import source and hands the chosen file, or the reason for
 * a failure, to the parent. The parent opens it through the ref; a press then runs `selectSource`,
 * which calls `importFrom` and routes errors to `handleFailure`. For a new photo, `importFrom`
 * waits on a promise that the camera settles through state. Each opening raises a counter, and a
 * result counts only if the counter hasn't changed since the source was pressed.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, Keyboard, Pressable, StyleSheet } from 'react-native';

import { track } from '@/core/analytics';
import type { UploadFile } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { cameraPermission } from '@/platform/cameraPermission';
import type { PickedFile } from '@/platform/documentPicker';
import { links } from '@/platform/links';
import { showAlert } from '@/platform/systemAlert';
import {
  BottomModalV2,
  type BottomModalV2Ref,
  Button,
  cameraIcon,
  fileIcon,
  Icon,
  imageIcon,
  Text,
} from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

import { useRunWithoutSurvey } from '../../hooks/useRunWithoutSurvey';
import { IMPORT_ERROR_TYPE } from './convertPickedFile';
import { DocumentCamera } from './DocumentCamera';
import { importSources, type ImportSource } from './importSources';

export type ImportFailure = IMPORT_ERROR_TYPE | 'UNREADABLE';

export interface ImportDocumentSheetRef {
  open: () => void;
}

export interface ImportDocumentSheetProps {
  ref: Ref<ImportDocumentSheetRef>;
  onImport: (file: UploadFile) => void;
  /** The file has the wrong type, is too large or can't be opened. */
  onFail: (reason: ImportFailure) => void;
}

/**
 * Keyed by the name of the source. A new source needs an entry here and a text with the same name
 * under `importModal`.
 */
const icons = { fromFile: fileIcon, fromLibrary: imageIcon, picture: cameraIcon };

/**
 * Compares messages, because the converters throw plain errors with the reason as their message.
 * Other errors, such as the one for an empty file, give undefined, which `handleFailure` turns
 * into 'UNREADABLE'.
 */
const getImportErrorType = (error: unknown) =>
  Object.values(IMPORT_ERROR_TYPE).find(
    (reason) => error instanceof Error && error.message === reason,
  );

/** Lets the user import a document from their files, their photos or the camera. */
export function ImportDocumentSheet({ ref, onImport, onFail }: ImportDocumentSheetProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const runWithoutSurvey = useRunWithoutSurvey();
  const sheet = useRef<BottomModalV2Ref>(null);
  const close = () => sheet.current?.close();
  /** The source that is open or still fetching its file. */
  const [activeSource, setActiveSource] = useState<ImportSource['name']>();
  /** Incremented when the sheet reopens or unmounts: files that arrive later are ignored. */
  const openCount = useRef(0);
  // The outer function is the effect and the inner one its cleanup. `void` drops the sum, so the
  // cleanup returns nothing.
  useEffect(() => () => void (openCount.current += 1), []);
  /** Set while the camera is open: resolves the pending `takePhoto`. */
  const [resolvePhoto, setResolvePhoto] = useState<(photo: PickedFile | null) => void>();

  useImperativeHandle(ref, () => ({
    open: () => {
      Keyboard.dismiss();
      openCount.current += 1;
      // A pick left over from the previous opening no longer clears this itself, so without this
      // line the rows would stay disabled.
      setActiveSource(undefined);
      sheet.current?.present();
    },
  }));

  // Offers the app's settings, where a refused permission can still be granted.
  const showCameraDenied = () =>
    showAlert(i18n.t('uploadDocument.alertTitle'), i18n.t('uploadDocument.alertMessage'), [
      { text: i18n.t('uploadDocument.params'), onPress: () => void links.openAppSettings() },
      { text: 'OK' },
    ]);

  const takePhoto = () =>
    new Promise<PickedFile | null>((resolve) => {
      // React calls a function passed to a state setter as an updater, so the callback is wrapped
      // in another function to be stored as the value. Storing it makes the camera appear.
      setResolvePhoto(() => (photo: PickedFile | null) => {
        // Takes the camera off the screen and lets `importFrom` go on, with null if the camera was
        // closed.
        setResolvePhoto(undefined);
        resolve(photo);
      });
    });

  async function importFrom({ name, pick }: ImportSource, isCurrent: () => boolean) {
    // After a refusal the sheet stays open, so the user can choose another source.
    if (name === 'picture' && !(await cameraPermission.request())) return showCameraDenied();
    const file = await pick(takePhoto);
    // The sheet may have been reopened or unmounted during the wait. This file must then neither
    // be imported nor close the sheet.
    if (!isCurrent()) return;
    if (file) onImport(file);
    // Stay open after the file picker was cancelled: the user may try their photos next.
    if (file || name !== 'fromFile') close();
  }

  function handleFailure(error: unknown) {
    console.log('Error picking a file:', error);
    onFail(getImportErrorType(error) ?? 'UNREADABLE');
    close();
  }

  async function selectSource(source: ImportSource) {
    void track(source.event);
    setActiveSource(source.name);
    // Copied before the wait. If the sheet is reopened, the counter goes from 1 to 2, for example,
    // while this copy stays 1, and `isCurrent` returns false.
    const { current } = openCount;
    const isCurrent = () => openCount.current === current;
    await runWithoutSurvey(() =>
      importFrom(source, isCurrent).catch((error: unknown) => {
        // Failures of an outdated pick are dropped, so they can't show an error for a newer
        // attempt.
        if (isCurrent()) handleFailure(error);
      }),
    );
    // An outdated pick must not clear the source that was chosen after reopening.
    if (isCurrent()) setActiveSource(undefined);
  }

  // The camera is a sibling of the sheet and exists only while a photo is awaited. All rows are
  // disabled while one source is active, so two picks can't run from the same opening.
  return (
    <>
      <BottomModalV2 ref={sheet} testId="tivra-upload-document-bottom-modal">
        <Text variant="captionM2" color="grey700" marginBottom="spacing100">
          {i18n.t('personalInformationFormScreen.importModal.title')}
        </Text>
        {importSources.map((source, index) => (
          <Pressable
            key={source.name}
            testID={`tivra-upload-file-action-${index}`}
            role="button"
            disabled={activeSource !== undefined}
            onPress={() => void selectSource(source)}
            style={({ pressed }) => [styles.source, pressed && { backgroundColor: colors.grey100 }]}
          >
            {source.name === activeSource ? (
              <ActivityIndicator color={colors.grey700} style={styles.icon} />
            ) : (
              <Icon svg={icons[source.name]} color={colors.grey700} />
            )}
            <Text variant="bodyM2" flexShrink={1}>
              {i18n.t(`personalInformationFormScreen.importModal.${source.name}`)}
            </Text>
          </Pressable>
        ))}
        <Button
          testID="tivra-update-version-cta"
          variant="tertiary"
          label={i18n.t('personalInformationFormScreen.importModal.cancel')}
          onPress={close}
        />
      </BottomModalV2>
      {resolvePhoto && <DocumentCamera onUse={resolvePhoto} onClose={() => resolvePhoto(null)} />}
    </>
  );
}

const styles = StyleSheet.create({
  source: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, borderRadius: 12 },
  icon: { width: 24 },
});
