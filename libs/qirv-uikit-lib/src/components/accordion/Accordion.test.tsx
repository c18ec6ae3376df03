import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@tivra-uikit/theme';
import { Accordion } from './Accordion';

const isOpen = () =>
  screen.getByRole('button', { name: /Details/ }).props.accessibilityState.expanded;

test('a change of `collapse` closes an open accordion, and only true opens a closed one', async () => {
  const accordion = (collapse: boolean) => <Accordion label="Details" collapse={collapse} />;
  const { rerender } = await render(accordion(true), { wrapper: ThemeProvider });
  expect(isOpen()).toBe(true);

  await rerender(accordion(false));
  expect(isOpen()).toBe(false);

  await fireEvent.press(screen.getByRole('button', { name: /Details/ }));
  expect(isOpen()).toBe(true);

  await rerender(accordion(true));
  expect(isOpen()).toBe(false);
  await rerender(accordion(false));
  expect(isOpen()).toBe(false);
});
