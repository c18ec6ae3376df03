import { screen, userEvent } from '@testing-library/react-native';

import { subventionRequestHandlerInfosVar } from '@/data/grants';
import { renderScreen } from '@/shared/testing';

import { MySubventionAncvContactScreen } from './MySubventionAncvContactScreen';

test.each([
  ['+33 6 12 34 56 78', '0612345678'],
  ['06123abc45678', undefined],
  ['+47 406 12 345', undefined],
  ['612345678', undefined],
])('%s is sent as %s', async (input, phone) => {
  subventionRequestHandlerInfosVar({});
  await renderScreen(<MySubventionAncvContactScreen />);
  await userEvent.paste(screen.getByLabelText('E-mail address'), 'lea@tivra.example');
  await userEvent.paste(screen.getByLabelText('Phone number (FR)'), input);
  await userEvent.press(screen.getByRole('button', { name: 'Next' }));
  expect(subventionRequestHandlerInfosVar()?.ancvConnectContactData?.phone).toBe(phone);
});
