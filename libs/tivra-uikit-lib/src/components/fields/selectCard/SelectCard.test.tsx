import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '../../../theme';
import { RadiosProvider } from '../radio/RadiosProvider';
import { CONTROL_CARD } from './cardKinds';
import { SelectCard } from './SelectCard';
import { SelectCardContentText } from './SelectCardContentText';
import { SelectCardController } from './SelectCardController';

test.each([
  ['a card', 'tivra-uikit-select-card'],
  ['its checkbox', 'tivra-uikit-checkbox-animated-view'],
])('a press on %s calls `onChange` once', async (_, testId) => {
  const onChange = jest.fn();
  await render(
    <SelectCard
      onChange={onChange}
      ControlComponent={<SelectCardController controllerType={CONTROL_CARD.CHECKBOX} />}
    >
      <SelectCardContentText title="Cinema" />
    </SelectCard>,
    { wrapper: ThemeProvider },
  );
  await fireEvent.press(screen.getByTestId(testId));
  expect(onChange.mock.calls).toEqual([[]]);
});

test('in a group, a press reports the toggled state, unless the card is disabled', async () => {
  const onGroupChange = jest.fn();
  const onChange = jest.fn();
  const createCard = (isSelected: boolean, isDisabled: boolean) => (
    <ThemeProvider>
      <RadiosProvider onChange={onGroupChange}>
        <SelectCard isSelected={isSelected} isDisabled={isDisabled} onChange={onChange} />
      </RadiosProvider>
    </ThemeProvider>
  );
  const { rerender } = await render(createCard(false, false));
  const press = () => fireEvent.press(screen.getByRole('checkbox'));
  await press();
  await rerender(createCard(true, false));
  await press();
  await rerender(createCard(false, true));
  await press();
  expect(onGroupChange.mock.calls).toEqual([[undefined], [true], [false]]);
  expect(onChange).toHaveBeenCalledTimes(2);
});
