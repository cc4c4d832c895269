// Serves an exported browser build as a web server would: compressed, and with the app's page for every unknown path.
import { createServer } from 'node:http';
import { createReadStream, existsSync, statSync } from 'node:fs';
import { extname, join, normalize, resolve } from 'node:path';
import { createGzip } from 'node:zlib';

const [folder = 'packages/app/dist', port = '8081'] = process.argv.slice(2);
const base = resolve(folder);
const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

createServer((request, response) => {
  // Decoding comes before normalizing, so that an encoded separator counts too: `/a/..%2Fb`
  // becomes `/b`.
  const path = normalize(decodeURIComponent(new URL(request.url, 'http://localhost').pathname));
  const asked = join(base, path);
  const found = existsSync(asked) && statSync(asked).isFile();
  // An extension marks a request for a file: a missing `/logo.png` is a 404, while `/orders/12`
  // gets `index.html` and is left to the app's own routing.
  if (!found && extname(path)) return response.writeHead(404).end();
  const file = found ? asked : join(base, 'index.html');
  // A year in the cache suits only names that change with their content. `index.html` keeps its
  // name, so browsers must ask for it again and notice a new build.
  const isNamedByContent = file.includes('_expo') || file.includes('assets');
  const headers = {
    'content-type': types[extname(file)] ?? 'application/octet-stream',
    'cache-control': isNamedByContent ? 'public, max-age=31536000, immutable' : 'no-cache',
  };
  // PNG, WebP and WOFF2 are compressed already, so gzip would only cost time.
  const compress = /html|javascript|json|svg|ttf|css/.test(headers['content-type'] + extname(file));
  if (!compress || !/gzip/.test(request.headers['accept-encoding'] ?? '')) {
    return createReadStream(file).pipe(response.writeHead(200, headers));
  }
  response.writeHead(200, { ...headers, 'content-encoding': 'gzip' });
  createReadStream(file)
    .pipe(createGzip({ level: 6 }))
    .pipe(response);
}).listen(Number(port), () => console.log(`${folder} on http://localhost:${port}`));
