import { Text } from '../primitives';

export interface AlertCardContentProps {
  title: string;
  description: string;
}

export function AlertCardContent({ title, description }: AlertCardContentProps) {
  return (
    <>
      <Text variant="bodyS1" weight="medium">
        {title}
      </Text>
      <Text variant="bodyS1">{description}</Text>
    </>
  );
}
