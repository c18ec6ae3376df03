/** The expected number of calls. Update it when you change a start on purpose. */
export const CALLS = {
  android: { look: 19_450, home: 168_200 },
  ios: { look: 19_375, home: 168_283 },
  browser: { look: 18_962, answer: 109_258, home: 172_574 },
  /** Searching, filtering and sorting the largest catalogue, many times over. */
  choices: 5_623_221,
};

/** Something that users wait for, with its duration on this machine. */
export type Row = { what: string; calls?: number; known?: number; ms?: number };

export const middle = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? NaN;

/** Tolerance over the expected number of calls. */
const MARGIN = 1.03;

const isWrong = ({ calls, known = 0 }: Row) =>
  calls !== undefined && !(calls > 0 && calls <= known * MARGIN);

/** Prints all rows, and exits with 1 if one has too many calls; times are informational. */
export function judge(rows: Row[]) {
  console.log('      calls expected       ms');
  for (const row of rows) {
    const columns = [row.calls, row.known, row.ms?.toFixed(1)];
    const text = columns.map((value = '') => String(value).padStart(9)).join('');
    console.log(`${isWrong(row) ? '✖' : ' '} ${text}  ${row.what}`);
  }
  if (rows.some(isWrong)) process.exitCode = 1;
}
