/** `testId('card-badge')` names a part's root; an inner pressable appends `-touchable`. */
export function testId<Name extends string>(name: Name): `tivra-component-${Name}` {
  return `tivra-component-${name}`;
}
