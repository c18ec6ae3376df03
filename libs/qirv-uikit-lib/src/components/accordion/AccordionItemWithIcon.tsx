import { useContext, type ReactNode } from 'react';

import { testId } from '../../testId';
import { View } from '../primitives';
import { AccordionItemContext } from './AccordionItemContext';
import { AccordionItemLabel } from './AccordionItemLabel';

export interface AccordionItemWithIconProps {
  icon?: ReactNode;
  iconPosition?: 'before' | 'after';
}

/** Content for an `AccordionItem`: the row's label with an icon on one side. */
export function AccordionItemWithIcon({ icon, iconPosition }: AccordionItemWithIconProps) {
  const { label } = useContext(AccordionItemContext);
  const isBefore = !!icon && iconPosition === 'before';
  const isAfter = !!icon && iconPosition === 'after';
  return (
    <View
      testID={testId('accordion-item-with-icon')}
      width="100%"
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
    >
      {isBefore && <View marginLeft="spacing150">{icon}</View>}
      <View
        flex={1}
        marginLeft={isBefore ? 'spacing50' : 'spacing200'}
        marginRight={isAfter ? 'spacing300' : 'spacing200'}
        paddingVertical="spacing200"
      >
        <AccordionItemLabel>{label}</AccordionItemLabel>
      </View>
      {isAfter && <View marginRight="spacing200">{icon}</View>}
    </View>
  );
}
