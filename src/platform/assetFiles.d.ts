/** The URL of a file that is served with the app. */
declare module '*.wasm' {
  const address: string;
  export default address;
}
declare module '*.gz' {
  const address: string;
  export default address;
}
