declare module '*.png' {
  const source: number | import('react-native').ImageURISource;
  export default source;
}

declare module '*.jpg' {
  const source: number | import('react-native').ImageURISource;
  export default source;
}
