import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { AutoHeightImage } from './AutoHeightImage';

const getHeight = (element: { props: { style?: unknown } } | null) =>
  StyleSheet.flatten(element?.props.style as object as { height?: number })?.height;

test('reserves height for an image before its size is known', async () => {
  await render(<AutoHeightImage testID="receipt" source="data:image/png;base64," width={300} />);
  const receipt = screen.getByTestId('receipt');
  expect(getHeight(receipt)).toBeGreaterThan(100);

  const nativeEvent = { source: { width: 1080, height: 8640 } };
  await fireEvent(receipt, 'load', { nativeEvent });
  expect(getHeight(screen.getByTestId('receipt'))).toBe(2400);
});
