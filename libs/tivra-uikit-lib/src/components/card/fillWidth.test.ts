import { fillWidth } from './fillWidth';

test.each([
  [{}, { width: '100%' }],
  [{ style: { marginTop: 16 } }, { width: '100%' }],
  [{ marginHorizontal: '200' }, { alignSelf: 'stretch' }],
  [{ style: [{ marginRight: 16 }] }, { alignSelf: 'stretch' }],
])('a card with %j never overflows its parent', (props, layout) => {
  expect(fillWidth(props)).toEqual(layout);
});
