// Has to come first: it adds support for import() in the browser.
import 'expo';
import './src/entry';
