/** The address of a file that is served beside the app. */
declare module '*.wasm' {
  const address: string;
  export default address;
}
declare module '*.gz' {
  const address: string;
  export default address;
}
