export {
  convertDocumentPickerResponseToFile,
  convertImagePickerResponseToFile,
  IMPORT_ERROR_TYPE,
} from './convertPickedFile';
export { FileSection, type FileSectionProps } from './FileSection';
export {
  ImportDocumentSheet,
  type ImportDocumentSheetProps,
  type ImportDocumentSheetRef,
} from './ImportDocumentSheet';
export { UploadDocument, type UploadDocumentProps } from './UploadDocument';
export type { Documents } from './documentSlots';
