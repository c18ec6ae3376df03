declare namespace jest {
  interface Matchers<R> {
    /** `expect(console).toHaveWarned('Not done')`. An unexpected warning fails the test. */
    toHaveWarned(text: string): R;
  }
}
