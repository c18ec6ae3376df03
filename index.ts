// First of all, as it brings import() to the browser.
import 'expo';
import './src/entry';
