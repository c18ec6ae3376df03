// Measures how the app starts in the given phone bundles.
import { measurePhoneStarts } from './phoneStarts.ts';
import { judge } from './rows.ts';

const [android = '', ios = ''] = process.argv.slice(2);
judge(measurePhoneStarts({ android, ios }));
