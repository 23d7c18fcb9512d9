const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainActivity, withMainApplication } = require('expo/config-plugins');
const edit = require('./edit');

const START = 'loadReactNative(this)';
const SAFE_REQUESTS = `
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(SafeRequests)`;

const CREATION = '    super.onCreate(null)';
const WITHOUT_OLD_LINK = `    // The list of recent apps opens the app with the link of its last start, already followed.
    val isOpenedAgain = intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isOpenedAgain || savedInstanceState != null) intent.data = null
`;

const NEW_INTENT = 'super.onNewIntent(intent)';
// React Native drops a link that comes before it has started, and later asks for this intent's.
const KEPT_INTENT = `
        setIntent(intent)`;

const END = /\}\s*$/;
const INTENT_ADDRESSES = `
  override fun startActivity(intent: Intent, options: Bundle?) =
      super.startActivity(if (intent.scheme == "intent") webIntentOf(intent) else intent, options)
}
`;

const withSources = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const target = join('app/src/main/java', ...config.android.package.split('.'));
      cpSync(join(__dirname, 'kotlin'), join(mod.modRequest.platformProjectRoot, target), {
        recursive: true,
      });
      return mod;
    },
  ]);

const withRequests = config =>
  withMainApplication(config, application => edit(application, START, `$&${SAFE_REQUESTS}`));

const withIntents = config =>
  withMainActivity(config, activity => {
    edit(activity, CREATION, `${WITHOUT_OLD_LINK}$&`);
    edit(activity, NEW_INTENT, `$&${KEPT_INTENT}`);
    return edit(activity, END, INTENT_ADDRESSES);
  });

// Adds our own Kotlin to the Android project, and calls it where React Native does too little.
module.exports = config => withIntents(withRequests(withSources(config)));
