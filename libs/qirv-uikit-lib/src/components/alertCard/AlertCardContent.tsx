import { useTheme } from '../../theme';
import { getFontFamily, Text } from '../primitives';

export interface AlertCardContentProps {
  title: string;
  description: string;
}

export function AlertCardContent({ title, description }: AlertCardContentProps) {
  const { fontFamily } = useTheme();
  return (
    <>
      <Text variant="bodyS1" {...getFontFamily(fontFamily.roboto, 'medium')}>
        {title}
      </Text>
      <Text variant="bodyS1">{description}</Text>
    </>
  );
}
