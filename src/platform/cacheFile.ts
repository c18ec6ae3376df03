import { Directory, File, Paths } from 'expo-file-system';

/** Writes a file for others to read. It is deleted by the next one in the same folder, and by a sign-out. */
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
  file.write(content, { encoding });
  return file;
}
