import { Buffer } from 'node:buffer';
const CACHE = 'file:///cache';

/** An in-memory file system. As on phones, writing to a folder that does not exist fails. */
export function createFiles({ killApp }) {
  const folders = new Set([CACHE]);
  const contents = new Map();

  class Entry {
    constructor(uri) {
      this.uri = uri.replace(/\/+$/, '');
    }
    validatePath() {}
    checkOperation(isValid) {
      if (!isValid) throw new Error(`Invalid operation on ${this.uri}`);
    }
    get hasParentFolder() {
      return folders.has(this.uri.slice(0, this.uri.lastIndexOf('/')));
    }
  }

  class FileSystemFile extends Entry {
    get exists() {
      return contents.has(this.uri);
    }
    get size() {
      return contents.get(this.uri)?.length ?? 0;
    }
    writeSync(content, { encoding = 'utf8' } = {}) {
      this.checkOperation(this.hasParentFolder);
      contents.set(this.uri, Buffer.from(content, encoding));
    }
    async bytes() {
      if (this.uri.startsWith('content:')) killApp('a document download blocks all calls');
      this.checkOperation(this.exists);
      return contents.get(this.uri);
    }
    delete() {
      this.checkOperation(contents.delete(this.uri));
    }
  }

  class FileSystemDirectory extends Entry {
    get exists() {
      return folders.has(this.uri);
    }
    create({ idempotent = false } = {}) {
      this.checkOperation((idempotent || !this.exists) && this.hasParentFolder);
      folders.add(this.uri);
    }
    delete() {
      this.checkOperation(folders.delete(this.uri));
      for (const uri of contents.keys()) if (uri.startsWith(`${this.uri}/`)) contents.delete(uri);
    }
  }

  class FileSystemUploadTask {
    async start(url, { uri }, { httpMethod: method, headers }) {
      const body = contents.get(uri);
      if (!body) throw new Error('File does not exist');
      const { status } = await fetch(url, { method, headers, body });
      return { status };
    }
  }

  const module = { FileSystemFile, FileSystemDirectory, FileSystemUploadTask };
  return {
    /** The app's own files. */
    list: () => [...contents.keys()].filter((uri) => uri.startsWith(CACHE)),
    write: (uri, text) => {
      folders.add(uri.slice(0, uri.lastIndexOf('/')));
      contents.set(uri, Buffer.from(text));
    },
    read: (uri) => contents.get(uri)?.toString('latin1'),
    copy: (from, to) => contents.set(to, contents.get(from)),
    /** Phones delete cached files when their storage is full. */
    clear: () => contents.clear(),
    module: { ...module, cacheDirectory: `${CACHE}/` },
  };
}
