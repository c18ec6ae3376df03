import type { Journal } from '../control/journal.ts';
import { readBody, sendJson, type Handler } from '../http.ts';

type StoredFile = { body: Buffer; type: string; name: string };

/** Accepts uploads to the presigned URLs that the gateway hands out. */
export class FileStorage {
  private readonly files = new Map<string, StoredFile>();
  private readonly journal: Journal;

  constructor(journal: Journal) {
    this.journal = journal;
  }

  handle: Handler = async (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://sandbox');
    const key = decodeURIComponent(pathname.slice('/storage/'.length));
    if (request.method === 'PUT') {
      const body = await readBody(request);
      const type = request.headers['content-type'] ?? 'application/octet-stream';
      const name = String(request.headers['x-amz-meta-filename'] ?? '');
      this.files.set(key, { body, type, name });
      this.journal.add('storage', { key, type, name, size: body.length });
      response.writeHead(200).end();
      return;
    }
    const file = this.files.get(key);
    if (!file) return sendJson(response, { error: `No file ${key}.` }, 404);
    response.writeHead(200, { 'content-type': file.type }).end(file.body);
  };

  read = (key: string): StoredFile | undefined => this.files.get(key);

  reset(): void {
    this.files.clear();
  }
}
