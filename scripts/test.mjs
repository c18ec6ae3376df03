// `npm test`: form, types, rules, components and journeys; installs what they need.
import { runJourneys } from './journeys.mjs';
import { installBrowser, installPackages, tool, writeSchemaTypes } from './setup.mjs';

const projects = [
  'tsconfig.json',
  'tsconfig.native.json',
  'sandbox/tsconfig.json',
  'scripts/art/tsconfig.json',
];

function step(title, work) {
  const start = Date.now();
  console.log(`\n── ${title}`);
  work();
  console.log(`   ${((Date.now() - start) / 1000).toFixed(0)} s`);
}

installPackages();
installBrowser();
writeSchemaTypes();

step('Format', () => tool('prettier', ['--check', '--log-level=warn', '.']));
step('Lint', () => tool('eslint', ['.', '--max-warnings=0']));
step('Types: browser, phones, sandbox, art', () =>
  projects.forEach((project) => tool('tsc', ['--noEmit', '--project', project])),
);
step('Documents against the schema', () => tool('gql.tada', ['check']));
step('Rules and components', () => tool('jest', []));
step('Journeys in a browser', () => runJourneys());
