/*
 * Tests the upload field together with its sheet against mocked platform modules: which slot a
 * file lands in, what a refused file shows, and how slow or cancelled picks are handled.
 * `showField` renders a small form that holds the state and returns helpers that press buttons by
 * test ID and position. Slot 0 starts as the stored document, and the added files follow. Most
 * results are read from the file names on the screen.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { UploadFile } from '@/core/gateway';
import { i18n } from '@/core/localization';
import { cameraPermission } from '@/platform/cameraPermission';
import { pickDocument } from '@/platform/documentPicker';
import { photos } from '@/platform/photos';
import { showAlert } from '@/platform/systemAlert';
import { renderScreen } from '@/shared/testing';

import { UploadDocument } from './UploadDocument';

// Jest moves these calls above the imports, so the factory loads the library's mock with `require`
// instead of using an imported name.
jest.mock('@gorhom/bottom-sheet', () => require('@gorhom/bottom-sheet/mock'));
jest.mock('@/platform/cameraPermission');
jest.mock('@/platform/documentPicker');
jest.mock('@/platform/photos');
jest.mock('@/platform/systemAlert');

/**
 * Holds both lists, because `UploadDocument` leaves them to its parent: without this state, a
 * change would never be drawn.
 */
function Form({ names, isDisabled }: { names: readonly string[]; isDisabled: boolean }) {
  // The URI comes from the index, so files with equal names still differ.
  const [files, setFiles] = useState<readonly UploadFile[]>(
    names.map(
      (name, index) => new UploadFile({ uri: `file:///${index}`, name, type: 'image/png' }),
    ),
  );
  const [stored, setStored] = useState<readonly { name: string }[]>([{ name: 'id.png' }]);
  return (
    <UploadDocument
      files={files}
      setFiles={setFiles}
      existingDocuments={stored}
      setExistingDocuments={setStored}
      isDisabled={isDisabled}
      numberOfFilesAllowed={5}
    />
  );
}

/** Renders a field with the stored document "id.png", followed by these files. */
async function showField(names: readonly string[], isDisabled = false) {
  await renderScreen(<Form names={names} isDisabled={isDisabled} />);
  const user = userEvent.setup();
  // Presses one of several elements with the same test ID, counted from 0. Throws if there are too
  // few, so a wrong position can't pass unnoticed.
  const pressNth = async (testId: string, index: number) => {
    const element = screen.getAllByTestId(testId)[index];
    if (!element) throw new Error(`There is no ${testId} number ${index}`);
    await user.press(element);
  };
  return {
    // Matches only names that end in .png or .pdf, which leaves out the labels and the .jpeg name
    // of a new photo.
    fileNames: () => screen.queryAllByText(/\.(png|pdf)$/).map(({ props }) => props.children),
    // The empty slot counts too: after three documents it is slot 3. It has no delete button, so
    // `deleteSlot` can't reach it.
    pressSlot: (slot: number) => pressNth('tivra-import-file', slot),
    deleteSlot: (slot: number) => pressNth('tivra-delete-file', slot),
    // The number in the test ID is the position in `importSources`: 0 for files, 2 for the camera.
    chooseFromFiles: () => pressNth('tivra-upload-file-action-0', 0),
    takePhoto: () => pressNth('tivra-upload-file-action-2', 0),
    pressCamera: (button: string) => pressNth(`tivra-document-camera-${button}`, 0),
  };
}

beforeEach(() => {
  // 5242880 is 5 * 1024 * 1024, the largest size accepted, so each test that imports this file
  // also covers the limit.
  jest.mocked(pickDocument).mockResolvedValue({
    uri: 'file:///new',
    name: 'new.pdf',
    type: 'application/pdf',
    size: 5242880,
  });
});

test('empties only the pressed slot, even with equal names', async () => {
  const field = await showField(['id.png', 'b.png', 'id.png']);
  // The slots are the stored id.png, then the added id.png, b.png and id.png. Removing by name
  // instead of position would also drop slots 0 and 3.
  await field.deleteSlot(1);
  expect(field.fileNames()).toEqual(['id.png', 'b.png', 'id.png']);
  await field.deleteSlot(0);
  expect(field.fileNames()).toEqual(['b.png', 'id.png']);
});

test('a disabled field keeps its documents', async () => {
  const field = await showField(['a.png'], true);
  await field.deleteSlot(0);
  expect(field.fileNames()).toEqual(['id.png', 'a.png']);
});

test('replaces the document in the slot that was pressed last', async () => {
  const field = await showField(['a.png', 'b.png']);
  await field.pressSlot(1);
  await field.chooseFromFiles();
  expect(field.fileNames()).toEqual(['id.png', 'new.pdf', 'b.png']);

  // Slot 0 is pressed first, but the empty slot 3 is pressed last, so the file is appended and
  // id.png stays.
  await field.pressSlot(0);
  await field.pressSlot(3);
  await field.chooseFromFiles();
  expect(field.fileNames()).toEqual(['id.png', 'new.pdf', 'b.png', 'new.pdf']);

  // The stored document leaves its list and the new file goes first among the added ones, so it
  // appears in the same place.
  await field.pressSlot(0);
  await field.chooseFromFiles();
  expect(field.fileNames()).toEqual(['new.pdf', 'new.pdf', 'b.png', 'new.pdf']);
});

// The first row breaks two rules and expects the wrong type, as the type is checked before the
// size. 5242881 is one byte over the limit. A size of 0 throws an error that matches no known
// reason, so it is shown as unreadable.
test.each([
  [{ type: 'image/gif', size: 5242881 }, 'personalInformationFormScreen.errorWrongType'],
  [{ type: 'image/png', size: 5242881 }, 'personalInformationFormScreen.errorTooBig'],
  [{ type: 'image/png', size: 0 }, 'personalInformationFormScreen.errorUnreadable'],
] as const)('rejects %o', async (properties, reason) => {
  // Silences the line that `handleFailure` logs.
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(pickDocument).mockResolvedValue({ uri: 'file:///x', name: 'x.png', ...properties });
  const field = await showField([]);
  await field.pressSlot(0);
  await field.chooseFromFiles();
  expect(screen.getByText(i18n.t(reason))).toBeOnTheScreen();
  expect(field.fileNames()).toEqual(['id.png']);
});

test('reports an unreadable file', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  jest.mocked(pickDocument).mockRejectedValue(new Error('Not downloaded'));
  const field = await showField([]);
  await field.pressSlot(0);
  await field.chooseFromFiles();
  expect(
    screen.getByText(i18n.t('personalInformationFormScreen.errorUnreadable')),
  ).toBeOnTheScreen();
});

test('ignores presses while the picker is open', async () => {
  let cancelPick = () => {};
  // Forgets the calls of earlier tests, so the counts below start at 0.
  jest.mocked(pickDocument).mockReset();
  jest
    .mocked(pickDocument)
    .mockReturnValue(new Promise((resolve) => (cancelPick = () => resolve(null))));
  const field = await showField([]);
  await field.pressSlot(0);
  await field.chooseFromFiles();
  // The rows are disabled while the first pick is pending, so this press must not reach the
  // picker.
  await field.chooseFromFiles();
  expect(pickDocument).toHaveBeenCalledTimes(1);
  // A cancelled file pick leaves the sheet open and enables the rows again, so the next press
  // counts.
  await act(async () => cancelPick());
  await field.chooseFromFiles();
  expect(pickDocument).toHaveBeenCalledTimes(2);
});

test('a slow earlier file does not replace a newer one', async () => {
  // Collects one resolver per pick, so the second pick can finish before the first.
  const resolvePicks: ((name: string) => void)[] = [];
  const file = { uri: 'file:///new', type: 'application/pdf', size: 1 };
  jest
    .mocked(pickDocument)
    .mockImplementation(
      () => new Promise((resolve) => resolvePicks.push((name) => resolve({ ...file, name }))),
    );
  const field = await showField([]);
  await field.pressSlot(1);
  await field.chooseFromFiles();
  // Pressing the slot again reopens the sheet, which makes the first pick outdated.
  await field.pressSlot(1);
  await field.chooseFromFiles();
  await act(async () => resolvePicks[1]?.('quick.pdf'));
  await act(async () => resolvePicks[0]?.('slow.pdf'));
  expect(field.fileNames()).toEqual(['id.png', 'quick.pdf']);
});

test('opens the camera only with permission and previews the photo before using it', async () => {
  const field = await showField([]);
  jest.mocked(cameraPermission.request).mockResolvedValueOnce(false);
  await field.takePhoto();
  expect(showAlert).toHaveBeenCalled();

  jest.mocked(cameraPermission.request).mockResolvedValueOnce(true);
  jest.mocked(photos.choose).mockResolvedValue({ uri: 'file:///photo', type: 'image/jpeg' });
  // The sheet stayed open after the refusal, so the camera can be chosen again without pressing a
  // slot.
  await field.takePhoto();
  await field.pressCamera('shutter');
  await fireEvent(screen.getByLabelText(i18n.t('documentCamera.photo')), 'error', {
    nativeEvent: { error: 'Cannot decode' },
  });
  expect(screen.getByText(i18n.t('documentCamera.failed'))).toBeOnTheScreen();
  await field.pressCamera('shutter');
  await field.pressCamera('again');
  await field.pressCamera('shutter');
  // Taking a photo changes nothing in the field until it is used.
  expect(field.fileNames()).toEqual(['id.png']);
  await field.pressCamera('use');
  // The photo has no name and is named after the current time, so only its ending is predictable.
  expect(screen.getByText(/\.jpeg$/)).toBeOnTheScreen();
  expect(screen.queryByTestId('tivra-document-camera-use')).toBeNull();
});
