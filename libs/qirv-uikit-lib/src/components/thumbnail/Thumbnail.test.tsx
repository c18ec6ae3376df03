import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@tivra-uikit/theme';
import { Thumbnail } from './Thumbnail';
import { ThumbnailButton } from './ThumbnailButton';
import { ThumbnailTag } from './ThumbnailTag';

test('its button opens and closes the panel', async () => {
  await render(
    <Thumbnail source="shop.png" button={<ThumbnailButton aria-label="More" />}>
      <ThumbnailTag label="Everywhere" />
    </Thumbnail>,
    { wrapper: ThemeProvider },
  );
  const button = () => screen.getByRole('button', { name: 'More' });
  expect(button()).toBeCollapsed();
  await fireEvent.press(button());
  expect(button()).toBeExpanded();
  await fireEvent.press(button());
  expect(button()).toBeCollapsed();
});
