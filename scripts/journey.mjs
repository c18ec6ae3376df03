// `npm run journey e2e/session.e2e.ts`: runs only these journeys, against the current sources.
import { runJourneys } from './journeys.mjs';
import { installPackages } from './setup.mjs';

await installPackages();
runJourneys(process.argv.slice(2));
