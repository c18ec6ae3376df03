import { sem } from '../tokens';
import { convertToText } from './convertToText';

export const text = convertToText(sem.text.mobile);
