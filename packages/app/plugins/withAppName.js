// The generated native projects start the component "main"; the app registers itself as "mobile".
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const rename = (config) => {
  const { contents } = config.modResults;
  const renamed = contents
    .replace('getMainComponentName(): String = "main"', 'getMainComponentName(): String = "mobile"')
    .replace('withModuleName: "main"', 'withModuleName: "mobile"');
  // also holds for a project that this plugin has already changed
  if (!renamed.includes('"mobile"'))
    throw new Error('The native template no longer names its component "main".');
  config.modResults.contents = renamed;
  return config;
};

module.exports = (config) => withAppDelegate(withMainActivity(config, rename), rename);
