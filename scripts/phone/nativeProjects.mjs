import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..', '..');

/** iOS looks up the class that opens the app's window by its Objective-C name. */
function checkSceneDelegate({ UISceneConfigurations: scenes }) {
  const template = join(root, 'node_modules', 'expo', 'template.tgz');
  const file = 'package/ios/HelloWorld/SceneDelegate.swift';
  const code = execFileSync('tar', ['-xzOf', template, file], { encoding: 'utf8' });
  const [, name] = /@objc\((\w+)\)/.exec(code) ?? [];
  const [scene] = scenes.UIWindowSceneSessionRoleApplication;
  assert.equal(scene.UISceneDelegateClassName, name, 'iPhones would show a black screen');
}

/** The Info.plist and manifest of the generated projects. */
export function readNativeProjects() {
  const output = execFileSync(
    join(root, 'node_modules', '.bin', 'expo'),
    ['config', '--type', 'introspect', '--json'],
    { cwd: root, encoding: 'utf8', env: { ...process.env, EXPO_NO_DOTENV: '1' } },
  );
  const { ios, android } = JSON.parse(output)._internal.modResults;
  checkSceneDelegate(ios.infoPlist.UIApplicationSceneManifest);
  return { infoPlist: ios.infoPlist, manifest: android.manifest.manifest };
}
