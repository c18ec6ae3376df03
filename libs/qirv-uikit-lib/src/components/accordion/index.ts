export { Accordion, type AccordionProps } from './Accordion';
export { AccordionItem, SIZE_STRICT_CHILDREN, type AccordionItemProps } from './AccordionItem';
export { AccordionItemContext } from './AccordionItemContext';
export { AccordionItemWithIcon, type AccordionItemWithIconProps } from './AccordionItemWithIcon';
