// `npm test`: formatting, lint, types, unit tests and journeys; installs what they need.
import { runJourneys } from './journeys.mjs';
import { installBrowser, installPackages, node, run, tool } from './setup.mjs';

function step(title, work) {
  const start = Date.now();
  console.log(`\n── ${title}`);
  work();
  console.log(`   ${((Date.now() - start) / 1000).toFixed(0)} s`);
}

await installPackages();
installBrowser();

step('Formatting, lint and types', () => run(node, ['scripts/check.mjs']));
step('Unit tests', () => tool('jest', [], { env: { NODE_ENV: 'test' } }));
step('Browser journeys', () => runJourneys());
