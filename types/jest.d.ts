declare namespace jest {
  interface Matchers<R> {
    /** `expect(console).toHaveWarned('Not done')`: a warning that no test expects fails it. */
    toHaveWarned(text: string): R;
  }
}
