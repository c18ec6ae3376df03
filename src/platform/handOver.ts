import { showDialog } from '@/platform/browser/dialog';
import { copyText } from '@/platform/clipboard';
import type { HandedFile, HandOver } from '@/platform/handOver.types';

async function download({ name, type, content }: HandedFile) {
  const link = document.createElement('a');
  link.href = `data:${type};base64,${content}`;
  link.download = name;
  link.click();
}

/** The browser's downloads replace the phone's, and the apps to which a document is shared. */
export const handOver: HandOver = {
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
