import { StyleSheet } from 'react-native';

type Props = Record<string, unknown>;

interface StyleRule {
  property: string;
  func: (props: Props, context: object) => object;
}

/**
 * Replaces `composeRestyleFunctions` of the styling library (see metro.config.js), which copies its
 * tables for every property: that takes 4 ms for each kind of box at startup.
 */
export default function composeStyles(rules: (StyleRule | StyleRule[])[]) {
  const functions: Record<string, StyleRule['func']> = {};
  const propertiesMap: Record<string, true> = {};
  for (const { property, func } of rules.flat()) {
    functions[property] ??= func;
    propertiesMap[property] = true;
  }

  function buildStyle(props: Props, context: object) {
    const style = {};
    for (const property in props) Object.assign(style, functions[property]?.(props, context));
    return StyleSheet.create({ style }).style;
  }
  return { buildStyle, properties: Object.keys(functions), propertiesMap };
}
