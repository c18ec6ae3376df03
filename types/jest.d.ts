declare namespace jest {
  interface Matchers<R> {
    /** `expect(console).toHaveWarned('Not done')`: any other warning fails the test. */
    toHaveWarned(words: string): R;
  }
}
