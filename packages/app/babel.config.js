/** Jest can't run `import()`, by which screens and large modules are loaded late: there it becomes a `require`. */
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
