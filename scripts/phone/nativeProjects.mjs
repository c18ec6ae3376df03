import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..', '..');

/** The Info.plist and manifest of the generated projects. */
export function readNativeProjects() {
  const answer = execFileSync(
    join(root, 'node_modules', '.bin', 'expo'),
    ['config', '--type', 'introspect', '--json'],
    { cwd: root, encoding: 'utf8', env: { ...process.env, EXPO_NO_DOTENV: '1' } },
  );
  const { ios, android } = JSON.parse(answer)._internal.modResults;
  return { infoPlist: ios.infoPlist, manifest: android.manifest.manifest };
}
