/** The URL of a file that is served with the app. */
declare module '*.wasm' {
  const url: string;
  export default url;
}
declare module '*.gz' {
  const url: string;
  export default url;
}
