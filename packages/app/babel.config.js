/** Jest can't run `import()`, which loads screens and large modules late. In tests it becomes a `require`. */
const importByRequire = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      const [file] = call.node.arguments;
      call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${file}))`);
    },
  },
});

module.exports = (api) => {
  const inBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      ...(api.env('test') ? [importByRequire] : []),
      ...(inBrowser ? ['./plugins/directImports.js'] : []),
    ],
  };
};
