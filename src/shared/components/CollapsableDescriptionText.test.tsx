import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/shared/testing';

import { CollapsableDescriptionText } from './CollapsableDescriptionText';

const text = 'A long story about sports clubs';

const layOut = (lines: number) =>
  fireEvent(screen.getByText(text), 'textLayout', {
    nativeEvent: { lines: Array.from({ length: lines }, () => ({})) },
  });

test('shows "See more" only for truncated text and keeps it', async () => {
  const pressed = jest.fn();
  await renderScreen(
    <CollapsableDescriptionText title="Description" content={text} callback={pressed} />,
  );
  await layOut(3);
  expect(screen.queryByText('See more')).toBeNull();

  await layOut(4);
  // Once truncated, the text only reports its visible lines.
  await layOut(3);
  await fireEvent.press(screen.getByText('See more'));
  expect(await screen.findByText('Description')).toBeTruthy();
  expect(pressed).toHaveBeenCalledTimes(1);
});
