import { Directory, File, Paths } from 'expo-file-system';

/**
 * Writes a file for another app or a web view. The next one in the folder, or a sign-out, deletes
 * it.
 */
export function writeCacheFile(
  folderName: string,
  name: string,
  content: string,
  encoding: 'base64' | 'utf8' = 'base64',
): File {
  const folder = new Directory(Paths.cache, folderName);
  if (folder.exists) folder.delete();
  folder.create();
  const file = new File(folder, name);
  file.writeSync(content, { encoding });
  return file;
}
