const { withMainApplication } = require('expo/config-plugins');

const replaceOnce = require('./replaceOnce');

const START = '    loadReactNative(this)\n';
const FLAGS = 'com.facebook.react.internal.featureflags';

/**
 * Whenever somebody presses a field, Android asks which one comes next. React Native looks for it in a tree that
 * it may be replacing at that moment, which ended the whole app. It has mended this, but left it switched off.
 */
module.exports = (config) =>
  withMainApplication(config, (application) => {
    application.modResults.contents = replaceOnce(
      application.modResults.contents,
      START,
      `${START}    ${FLAGS}.ReactNativeFeatureFlags.dangerouslyForceOverride(
      object : ${FLAGS}.ReactNativeNewArchitectureFeatureFlagsDefaults() {
        override fun fixFindShadowNodeByTagRaceCondition(): Boolean = true
      }
    )
`,
    );
    return application;
  });
