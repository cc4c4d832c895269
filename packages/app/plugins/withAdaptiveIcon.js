// Android cuts a launcher icon to the launcher's shape: of 108 × 108 dp only the middle 72 can show. The retailer's
// square icon fills just these, so that every shape is full and the sign keeps its distance from the edge.
const { readFileSync, writeFileSync } = require('node:fs');
const { withDangerousMod } = require('expo/config-plugins');

const whole = '<foreground android:drawable="@mipmap/ic_launcher_foreground"/>';
// a little less than (108 - 72) / 2 / 108, or the background would shine through at the edge
const middle = `<foreground>
        <inset android:drawable="@mipmap/ic_launcher_foreground" android:inset="16%"/>
    </foreground>`;

const moveIn = (config) => {
  for (const name of ['ic_launcher', 'ic_launcher_round']) {
    const file = `${config.modRequest.platformProjectRoot}/app/src/main/res/mipmap-anydpi-v26/${name}.xml`;
    const layers = readFileSync(file, 'utf8');
    if (!layers.includes(whole)) throw new Error(`${file} doesn't have the expected foreground.`);
    writeFileSync(file, layers.replace(whole, middle));
  }
  return config;
};

module.exports = (config) =>
  config.android.adaptiveIcon ? withDangerousMod(config, ['android', moveIn]) : config;
