// Android 12 and later copy an app's data to the customer's next phone even when "allowBackup" is off. These rules
// forbid it.
const { mkdirSync, writeFileSync } = require('node:fs');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

/**
 * One line for each storage domain; the path "." covers everything in it.
 */
const exclusions = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `    <exclude domain="${domain}" path="." />\n`)
  .join('');

/**
 * Both sections need the exclusions: Android treats a cloud backup and a move to another phone
 * separately, and leaves a missing section unrestricted.
 */
const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${exclusions}  </cloud-backup>
  <device-transfer>
${exclusions}  </device-transfer>
</data-extraction-rules>
`;

/**
 * The manifest only names the resource. Without the file from `writeRules`, the Android build
 * can't resolve it.
 */
const nameRules = (config) => {
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
  application.$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
  return config;
};

const writeRules = (config) => {
  const folder = `${config.modRequest.platformProjectRoot}/app/src/main/res/xml`;
  // With `recursive`, a folder that already exists is no error, so the plugin can run again on the
  // same project.
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/data_extraction_rules.xml`, rules);
  return config;
};

module.exports = (config) =>
  withDangerousMod(withAndroidManifest(config, nameRules), ['android', writeRules]);
