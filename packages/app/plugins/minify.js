const minify = require('metro-minify-terser');

const letters = 'etnraioscludpmfhgvbywkxqjzETNRAIOSCLUDPMFHGVBYWKXQJZ';

/**
 * The first variable of every module gets the same short name, the second the next one, and so on: repeated names
 * compress well.
 */
const names = {
  get: (place) =>
    (place < letters.length ? '' : names.get(Math.floor(place / letters.length) - 1)) +
    letters[place % letters.length],
};

module.exports = ({ config, ...module }) =>
  minify({
    ...module,
    config: { ...config, mangle: { ...config.mangle, nth_identifier: names } },
    reserved: [], // Metro would keep the names of a module's parameters; they may be shortened, too
  });
