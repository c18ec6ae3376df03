/** Native objects claim to have every property, which is how the app recognises them. */
export const createView = (fields) => new Proxy(fields, { has: () => true });

export const changeView = ({ tag, name, props, handle, children }, changes) =>
  createView({ tag, name, handle, children, ...changes, props: { ...props, ...changes.props } });

/** A view and all that it holds. */
export const flatten = (view) => [view, ...view.children.flatMap(flatten)];

export const isScreen = ({ name }) => name.startsWith('RNSScreen');
export const isText = ({ name }) => name === 'RCTRawText';
