// Measures how the app starts in the given phone bundles.
import { measurePhoneStarts } from './phoneStarts.ts';
import { reportRows } from './rows.ts';

const [android = '', ios = ''] = process.argv.slice(2);
reportRows(measurePhoneStarts({ android, ios }));
