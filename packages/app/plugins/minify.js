const minify = require('metro-minify-terser');

const letters = 'etnraioscludpmfhgvbywkxqjzETNRAIOSCLUDPMFHGVBYWKXQJZ';

/** What the first, second … variable of a module is called: the same in every module, so that all compress well. */
const names = {
  get: (place) =>
    (place < letters.length ? '' : names.get(Math.floor(place / letters.length) - 1)) +
    letters[place % letters.length],
};

module.exports = ({ config, ...module }) =>
  minify({
    ...module,
    config: { ...config, mangle: { ...config.mangle, nth_identifier: names } },
    reserved: [], // a module's parameters get such names, too
  });
