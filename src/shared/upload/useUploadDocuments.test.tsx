import { act } from '@testing-library/react-native';

import { UploadFile } from '@/core/gateway';
import { putFile } from '@/platform/fileUpload';
import { renderScreenHook } from '@/shared/testing';

import { useUploadDocuments } from './useUploadDocuments';

jest.mock('@/platform/fileUpload');

/** Pending PUT requests by file URI: the tests respond to them. */
const puts = new Map<string, (status: number) => void>();

const createUploadUrl = ({ metadata }: { metadata?: { value: string }[] }) => {
  const name = metadata?.[0]?.value;
  return { createPresignedUrl: { s3Key: `key of ${name}`, url: `https://storage/${name}` } };
};

const file = (name: string) => new UploadFile({ uri: `file:///${name}`, name, type: 'image/jpg' });
let invoice: UploadFile;
let photo: UploadFile;

beforeEach(() => {
  invoice = file('facture mars.PDF');
  photo = file('photo.jpeg');
  puts.clear();
  jest.mocked(putFile).mockReset();
  jest
    .mocked(putFile)
    .mockImplementation(
      (uri) => new Promise((resolve) => puts.set(uri, (status) => resolve({ status }))),
    );
});

async function start() {
  const { result } = await renderScreenHook(useUploadDocuments, {
    responses: { CreatePresignedUrl: createUploadUrl },
  });
  return {
    keys: () => result.current.presignedUrls,
    /** Starts an upload. `outcome` holds its current state. */
    upload: async (files: readonly UploadFile[]) => {
      const call = { outcome: 'pending' };
      await act(async () => {
        result.current.getPresignedUrls(files).then(
          () => (call.outcome = 'stored'),
          (error: Error) => (call.outcome = error.message),
        );
      });
      return call;
    },
    respond: ({ uri }: UploadFile, status = 200) => act(async () => puts.get(uri)?.(status)),
  };
}

test('uploads documents one by one and returns keys once all are done', async () => {
  const { keys, upload, respond } = await start();
  const call = await upload([invoice, photo]);
  expect(putFile).toHaveBeenCalledTimes(1);
  const headers = {
    'x-amz-meta-filename': 'facture%20mars.PDF',
    'Content-Type': 'application/pdf',
  };
  const url = 'https://storage/facture%20mars.PDF';
  expect(putFile).toHaveBeenCalledWith(invoice.uri, url, headers, expect.anything());

  await respond(invoice);
  expect([call.outcome, keys()]).toEqual(['pending', []]);
  await respond(photo);
  expect([call.outcome, keys()]).toEqual([
    'stored',
    ['key of facture%20mars.PDF', 'key of photo.jpeg'],
  ]);
});

test('aborts an upload that takes too long', async () => {
  const { upload, respond } = await start();
  jest.useFakeTimers();
  const call = await upload([invoice, photo]);
  await respond(invoice);
  await act(() => jest.advanceTimersByTimeAsync(119_000));
  const [, signal] = jest.mocked(putFile).mock.calls.map((args) => args[3]);
  expect([call.outcome, signal?.aborted]).toEqual(['pending', false]);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(call.outcome).toMatch(/timed out/);
  expect(signal?.aborted).toBe(true);
  jest.useRealTimers();
});

test('does not count the time in which iOS suspends the app', async () => {
  const { upload, respond } = await start();
  jest.useFakeTimers();
  const call = await upload([invoice, photo]);
  await respond(invoice);
  // When the app resumes, all its timers are overdue.
  await act(() => jest.runOnlyPendingTimersAsync());
  await respond(photo);
  expect(call.outcome).toBe('stored');
  jest.useRealTimers();
});

test('reports a rejected upload and retries only that document', async () => {
  const { keys, upload, respond } = await start();
  const first = await upload([invoice, photo]);
  await respond(invoice);
  await respond(photo, 403);
  expect(first.outcome).toMatch(/^An unexpected error occurred while uploading file: .*403/);
  expect(keys()).toEqual([]);

  await upload([invoice, photo]);
  expect(putFile).toHaveBeenCalledTimes(3);
  await respond(photo);
  expect(keys()).toHaveLength(2);
});

test('keeps keys only for the latest selection', async () => {
  const { keys, upload, respond } = await start();
  const first = await upload([invoice]);
  const second = await upload([photo]);
  await respond(invoice);
  expect([first.outcome, keys()]).toEqual(['pending', []]);
  await respond(photo);
  expect([first.outcome, second.outcome, keys()]).toEqual([
    'stored',
    'stored',
    ['key of photo.jpeg'],
  ]);

  await upload([]);
  expect(keys()).toEqual([]);
});
