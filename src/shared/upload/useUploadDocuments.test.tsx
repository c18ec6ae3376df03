import { act } from '@testing-library/react-native';

import { UploadFile } from '@/core/gateway';
import { putFile } from '@/platform/fileUpload';
import { renderScreenHook } from '@/shared/testing';

import { useUploadDocuments } from './useUploadDocuments';

jest.mock('@/platform/fileUpload');

/** Pending PUT requests by file URI, answered by the tests. */
const puts = new Map<string, (status: number) => void>();

const giveAddress = ({ metadata }: { metadata?: { value: string }[] }) => {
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
    responses: { CreatePresignedUrl: giveAddress },
  });
  return {
    keys: () => result.current.presignedUrls,
    /** Starts an upload. `outcome` holds its current state. */
    choose: async (files: readonly UploadFile[]) => {
      const call = { outcome: 'pending' };
      await act(async () => {
        result.current.getPresignedUrls(files).then(
          () => (call.outcome = 'stored'),
          (error: Error) => (call.outcome = error.message),
        );
      });
      return call;
    },
    answer: ({ uri }: UploadFile, status = 200) => act(async () => puts.get(uri)?.(status)),
  };
}

test('uploads documents one by one and returns keys once all are done', async () => {
  const { keys, choose, answer } = await start();
  const call = await choose([invoice, photo]);
  expect(putFile).toHaveBeenCalledTimes(1);
  const headers = {
    'x-amz-meta-filename': 'facture%20mars.PDF',
    'Content-Type': 'application/pdf',
  };
  const url = 'https://storage/facture%20mars.PDF';
  expect(putFile).toHaveBeenCalledWith(invoice.uri, url, headers, expect.anything());

  await answer(invoice);
  expect([call.outcome, keys()]).toEqual(['pending', []]);
  await answer(photo);
  expect([call.outcome, keys()]).toEqual([
    'stored',
    ['key of facture%20mars.PDF', 'key of photo.jpeg'],
  ]);
});

test('aborts an upload that takes too long', async () => {
  const { choose, answer } = await start();
  jest.useFakeTimers();
  const call = await choose([invoice, photo]);
  await answer(invoice);
  await act(() => jest.advanceTimersByTimeAsync(119_000));
  const [, signal] = jest.mocked(putFile).mock.calls.map((given) => given[3]);
  expect([call.outcome, signal?.aborted]).toEqual(['pending', false]);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(call.outcome).toMatch(/nothing/);
  expect(signal?.aborted).toBe(true);
  jest.useRealTimers();
});

test('reports a rejected upload and retries only that document', async () => {
  const { keys, choose, answer } = await start();
  const first = await choose([invoice, photo]);
  await answer(invoice);
  await answer(photo, 403);
  expect(first.outcome).toMatch(/^An unexpected error occurred while uploading file: .*403/);
  expect(keys()).toEqual([]);

  await choose([invoice, photo]);
  expect(putFile).toHaveBeenCalledTimes(3);
  await answer(photo);
  expect(keys()).toHaveLength(2);
});

test('keeps keys only for the latest selection', async () => {
  const { keys, choose, answer } = await start();
  const first = await choose([invoice]);
  const second = await choose([photo]);
  await answer(invoice);
  expect([first.outcome, keys()]).toEqual(['pending', []]);
  await answer(photo);
  expect([first.outcome, second.outcome, keys()]).toEqual([
    'stored',
    'stored',
    ['key of photo.jpeg'],
  ]);

  await choose([]);
  expect(keys()).toEqual([]);
});
