/** The calls that everything takes today. Whoever changes a start on purpose writes the new figure here. */
export const CALLS = {
  android: { look: 32_885, home: 170_712 },
  ios: { look: 32_830, home: 170_755 },
  browser: { look: 18_976, answer: 109_196, home: 196_018 },
  /** All that can be done to the largest catalogue, many times over. */
  choices: 5_623_221,
};

/** Something that people wait for, with the milliseconds that it takes here. */
export type Row = { what: string; calls?: number; known?: number; ms?: number };

export const middle = (times: number[]) => times.sort((a, b) => a - b)[times.length >> 1] ?? NaN;

/** How much more than the known calls is no failure. */
const MARGIN = 1.03;

const isWrong = ({ calls, known = 0 }: Row) =>
  calls !== undefined && !(calls > 0 && calls <= known * MARGIN);

/** Prints all, and ends with 1 when something takes more calls than it may; times are only told. */
export function judge(rows: Row[]) {
  console.log('      calls    known       ms');
  for (const row of rows) {
    const columns = [row.calls, row.known, row.ms?.toFixed(1)];
    const text = columns.map((value = '') => String(value).padStart(9)).join('');
    console.log(`${isWrong(row) ? '✖' : ' '} ${text}  ${row.what}`);
  }
  if (rows.some(isWrong)) process.exitCode = 1;
}
