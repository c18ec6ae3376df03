// How the app starts in the code of phones, whose bundles are given.
import { measurePhoneStarts } from './phoneStarts.ts';
import { judge } from './rows.ts';

const [android = '', ios = ''] = process.argv.slice(2);
judge(measurePhoneStarts({ android, ios }));
