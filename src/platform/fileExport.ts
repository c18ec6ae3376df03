import { showDialog } from '@/platform/browser/dialog';
import { copyText } from '@/platform/clipboard';
import type { ExportedFile, FileExport } from '@/platform/fileExport.types';

async function download({ name, type, content }: ExportedFile) {
  const link = document.createElement('a');
  link.href = `data:${type};base64,${content}`;
  link.download = name;
  link.click();
}

/** The browser's downloads replace the phone's, and the apps to which a document is shared. */
export const fileExport: FileExport = {
  save: download,
  share: (file, title) =>
    new Promise((resolve, reject) =>
      showDialog(title, file.name, [
        { text: 'Cancel', onPress: resolve },
        { text: 'Save', onPress: () => void download(file).then(resolve, reject) },
      ]),
    ),
  shareMessage: ({ message, subject, file }) =>
    new Promise((resolve, reject) =>
      showDialog(subject, file ? `${message}\n\n${file.name}` : message, [
        { text: 'Cancel', onPress: resolve },
        file
          ? { text: 'Save', onPress: () => void download(file).then(resolve, reject) }
          : { text: 'Copy', onPress: () => void copyText(message).then(resolve, reject) },
      ]),
    ),
};
