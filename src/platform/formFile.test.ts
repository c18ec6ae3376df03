import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';

import { toFormFile } from './formFile.native';

jest.mock('expo-file-system', () => ({
  File: class {
    bytes = async () => new TextEncoder().encode('%PDF');
  },
}));

test('native form data contains the file’s bytes', async () => {
  const bill = { uri: 'file:///bill', name: 'bill.pdf', type: 'application/pdf' };
  const parts = [['1', await toFormFile(bill)]];
  const form = Object.assign(new FormData(), { entries: () => parts });
  const text = new TextDecoder().decode((await convertFormDataAsync(form)).body);
  expect(text).toMatch(/filename="bill.pdf"\r\ncontent-type: application\/pdf\r\n\r\n%PDF\r\n/);
});
