const { readFileSync } = require('node:fs');
const { require: requireTypeScript } = require('tsx/cjs/api');

/** Watches over the script files, and tells the customer when one is missing. */
function lostScripts() {
  const { error, errors } = requireTypeScript('../src/i18n/pt/common', __filename);
  const script = readFileSync(`${__dirname}/lostScripts.js`, 'utf8');
  return `<script data-message="${errors.no_answer}" data-action="${error.try_again}">${script}</script>`;
}

/** The page draws the same splash screen as the phones do; `hideSplashScreen` removes it. */
function splash({ SPLASH, SPLASH_COLOR, PRIMARY_COLOR_TEXT }) {
  const emblem = SPLASH?.replace(/ color="[^"]*"/, ` color="${PRIMARY_COLOR_TEXT}"`);
  const image = emblem
    ? `url("data:image/svg+xml,${encodeURIComponent(emblem)}") center/200px no-repeat`
    : '';
  return `<style id="splash">body::after{content:"";position:fixed;inset:0;background:${SPLASH_COLOR ?? 'white'} ${image}}</style>`;
}

/**
 * The splash screen shows the default retailer. The other samples share the page, at addresses of their own, and go
 * without.
 */
const unlessSample = (accounts) =>
  `<script>/^(${Object.keys(accounts).join('|')})\\b/.test(location.hostname)&&document.getElementById("splash").remove()</script>`;

/**
 * Metro puts a module that several late-loaded files need into one common file, but leaves it out of the table by which
 * `import()` finds files. This writes the name "shared" there, and `lateCode.web.ts` then fetches the common file.
 * `module` is one line of the bundle, which ends with the ids of the module's imports.
 */
function nameShared(module) {
  const late = [...module.matchAll(/\w\[(\d+)\],\w\.paths\)/g)];
  if (!late.length) return module;
  const [start, end] = [module.lastIndexOf(',{"0":') + 1, module.lastIndexOf('}') + 1];
  const imports = JSON.parse(module.slice(start, end));
  for (const [, place] of late) imports.paths[imports[place]] ??= 'shared';
  return module.slice(0, start) + JSON.stringify(imports) + module.slice(end);
}

/**
 * Finishes the HTML page of an exported browser build: the splash screen shows before any script has loaded, and only
 * what the first page needs is fetched at once. `values` are the retailer's, as `app.config.ts` gives them.
 * `findMisfits` lists patterns in the build configuration that no longer match the installed libraries.
 */
module.exports = function browserPage(config, { tags, accounts }, findMisfits) {
  const serialize = config.serializer.customSerializer;

  config.serializer.customSerializer = async (entry, preModules, graph, options) => {
    const build = await serialize(entry, preModules, graph, options);
    if (graph.transformOptions.platform !== 'web' || !build.artifacts) return build;

    const misfits = findMisfits(graph);
    if (misfits.length)
      throw new Error(`These settings no longer match the installed libraries:\n${misfits.join('\n')}`);

    const head = [splash(tags), lostScripts()];
    if (accounts) head.push(unlessSample(accounts));
    head.push(`<link rel="preconnect" href="${new URL(tags.API_URL).origin}" crossorigin>`);

    // `lateCode.web.ts` fetches the common file together with the first screen that needs it
    const shared = build.artifacts.find(({ filename }) => /\/__common-\w+\.js$/.test(filename));
    if (shared) {
      shared.metadata.isAsync = true;
      for (const script of build.artifacts.filter(({ type }) => type === 'js')) {
        script.source = script.source.split('\n').map(nameShared).join('\n');
      }
      head.push(`<link as="script" id="late-code" href="/${shared.filename}">`);
    }
    // these styles belong to the map, which is never on the first page
    for (const sheet of build.artifacts.filter(({ type }) => type === 'css')) {
      sheet.type = 'late-css';
      head.push(`<link rel="stylesheet" href="/${sheet.filename}" media="print" onload="this.media='all'">`);
    }
    // Expo copies the source of a "css-external" entry into the page's head as it is
    build.artifacts.push({ type: 'css-external', filename: 'head', metadata: {}, source: head.join('\n') });
    return build;
  };
  return config;
};
