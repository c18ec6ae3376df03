/** Expected calls until a screen is readable. Update them if you change a start on purpose. */
export const EXPECTED_CALLS = {
  android: { staticWelcome: 19_450, home: 168_200 },
  ios: { staticWelcome: 19_375, home: 168_283 },
  browser: { staticWelcome: 18_962, interactiveWelcome: 109_258, home: 172_574 },
  /** Searching, filtering and sorting the largest catalogue, many times over. */
  shopChoices: 5_623_221,
};

/** Something that users wait for, with its duration on this machine. */
export type Row = { what: string; calls?: number; expected?: number; ms?: number };

export const median = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? NaN;

/** 3 % more calls than expected are tolerated. */
const TOLERANCE = 1.03;

const hasFailed = ({ calls, expected = 0 }: Row) =>
  calls !== undefined && !(calls > 0 && calls <= expected * TOLERANCE);

/** Prints all rows, and exits with 1 if one has too many calls; times are informational. */
export function reportRows(rows: Row[]) {
  console.log('      calls expected       ms');
  for (const row of rows) {
    const columns = [row.calls, row.expected, row.ms?.toFixed(1)];
    const text = columns.map((value = '') => String(value).padStart(9)).join('');
    console.log(`${hasFailed(row) ? '✖' : ' '} ${text}  ${row.what}`);
  }
  if (rows.some(hasFailed)) process.exitCode = 1;
}
