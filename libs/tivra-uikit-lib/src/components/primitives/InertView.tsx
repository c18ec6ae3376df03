import { View, type ViewProps } from 'react-native';

interface InertViewProps extends ViewProps {
  when: boolean;
}

/** Hides its content from screen readers and the keyboard while it is not visible. */
export function InertView({ when: isHidden, ...rest }: InertViewProps) {
  return (
    <View
      aria-hidden={isHidden}
      // Otherwise, React Native flattens this view unless it hides something, and each change
      // remounts the native views inside it: inputs lose the focus, and screens flash.
      collapsable={false}
      // React calls this ref again whenever `isHidden` changes; an animated view would not.
      ref={(node: unknown) => {
        if (typeof HTMLElement === 'undefined' || !(node instanceof HTMLElement)) return;
        node.inert = isHidden;
      }}
      {...rest}
    />
  );
}
