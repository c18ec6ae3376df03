import { render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '../../theme';
import { Text, type TextProps } from './Text';

test.each<[TextProps, string]>([
  [{ variant: 'headingS' }, 'BricolageGrotesque-SemiBold'],
  [{ variant: 'headingS', weight: undefined }, 'BricolageGrotesque-SemiBold'],
  [{ variant: 'headingS', weight: 'medium' }, 'Inter-Medium'],
  [{ weight: 'bold', variant: 'bodyM1' }, 'Inter-Bold'],
])('%j is written in %s', async (props, fontFamily) => {
  await render(<Text {...props}>€ 12</Text>, { wrapper: ThemeProvider });
  expect(screen.getByText('€ 12')).toHaveStyle({ fontFamily });
});
