const { withMainActivity } = require('expo/config-plugins');

const replaceOnce = require('./replaceOnce');

const TOP = 'class MainActivity : ReactActivity() {\n';
const CREATION = '    super.onCreate(null)\n';

/**
 * The app reads the link or push message that opened it from the activity's intent. Android kills apps in the
 * background, but keeps that intent: each return would open the same link again, and a link pressed then would
 * arrive before the app listens. So a new intent replaces the old one, and a restored activity starts without any.
 */
const takeNewIntents = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;
const dropOldIntent = `    val isFromHistory =
      (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(android.content.Intent())
`;

/**
 * expo-splash-screen fades the splash screen out itself. On Android 12 and 13, that crashes the app if the user leaves
 * it during the start (issuetracker.google.com/issues/242118185). Without a listener, Android removes the splash screen.
 */
const leaveSplashToAndroid =
  '    if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()\n';

module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { modResults: file } = activity;
    file.contents = replaceOnce(file.contents, TOP, TOP + takeNewIntents);
    file.contents = replaceOnce(
      file.contents,
      CREATION,
      dropOldIntent + CREATION + leaveSplashToAndroid,
    );
    return activity;
  });
