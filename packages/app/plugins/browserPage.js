/** The splash screen of a phone, drawn by the page itself: see `hideSplashScreen`. */
function splash({ SPLASH, SPLASH_COLOR, PRIMARY_COLOR_TEXT }) {
  const emblem = SPLASH?.replace(/ color="[^"]*"/, ` color="${PRIMARY_COLOR_TEXT}"`);
  const image = emblem
    ? `url("data:image/svg+xml,${encodeURIComponent(emblem)}") center/200px no-repeat`
    : '';
  return `<style id="splash">body::after{content:"";position:fixed;inset:0;background:${SPLASH_COLOR ?? 'white'} ${image}}</style>`;
}

/** The other sample retailers, each at its own address, have no splash screen. */
const unlessSample = (accounts) =>
  `<script>/^(${Object.keys(accounts).join('|')})\\b/.test(location.hostname)&&document.getElementById("splash").remove()</script>`;

/**
 * A part that other late parts hold as well has no file of its own, and whoever imports it late would find nothing:
 * `lateCode.web.ts` gets it with what they share. A module is a line that ends with the ids of what it imports.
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
 * Finishes the page of an exported browser build: something shows before any script has come, and only what the
 * first page needs is fetched at once. `values` are the retailer's, as `app.config.ts` gives them. `findMisfits` names
 * what was meant for libraries that have changed since.
 */
module.exports = function browserPage(config, { tags, accounts }, findMisfits) {
  const serialize = config.serializer.customSerializer;

  config.serializer.customSerializer = async (entry, preModules, graph, options) => {
    const build = await serialize(entry, preModules, graph, options);
    if (graph.transformOptions.platform !== 'web' || !build.artifacts) return build;

    const misfits = findMisfits(graph);
    if (misfits.length)
      throw new Error(`These no longer fit the libraries that they make small:\n${misfits.join('\n')}`);

    const head = [splash(tags)];
    if (accounts) head.push(unlessSample(accounts));
    head.push(`<link rel="preconnect" href="${new URL(tags.API_URL).origin}" crossorigin>`);

    // what several late screens share: `lateCode.web.ts` fetches it
    const shared = build.artifacts.find(({ filename }) => /\/__common-\w+\.js$/.test(filename));
    if (shared) {
      shared.metadata.isAsync = true;
      for (const script of build.artifacts.filter(({ type }) => type === 'js')) {
        script.source = script.source.split('\n').map(nameShared).join('\n');
      }
      head.push(`<link as="script" id="late-code" href="/${shared.filename}">`);
    }
    // the map's, which no first page shows
    for (const sheet of build.artifacts.filter(({ type }) => type === 'css')) {
      sheet.type = 'late-css';
      head.push(`<link rel="stylesheet" href="/${sheet.filename}" media="print" onload="this.media='all'">`);
    }
    // the page takes such an entry over as it stands
    build.artifacts.push({ type: 'css-external', filename: 'head', metadata: {}, source: head.join('\n') });
    return build;
  };
  return config;
};
