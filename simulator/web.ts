// Serves the web build, with index.html as the fallback for page requests.
import { createReadStream, existsSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import path from 'node:path';
import { decode } from './router';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.mjs': 'text/javascript',
  '.pdf': 'application/pdf',
  '.css': 'text/css',
  '.json': 'application/json',
  '.map': 'application/json',
  '.wasm': 'application/wasm',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.ico': 'image/x-icon',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
};
/** Files with a content hash in their name are immutable. */
const FINGERPRINT = /[.-][0-9a-f]{20,}\./;

/** Serves a page or file request. Returns false for an API request. */
export function serveWeb(dist: string, req: IncomingMessage, res: ServerResponse, pathname: string) {
  if (req.method !== 'GET' && req.method !== 'HEAD') return false;
  const file = path.join(dist, path.normalize(`/${decode(pathname)}`));
  const isPage = req.headers.accept?.includes('text/html') ?? false;
  const found = [file, isPage ? path.join(dist, 'index.html') : ''].find((name) => name && isFile(name));
  if (found) {
    const caching = FINGERPRINT.test(found) ? 'max-age=31536000, immutable' : 'no-cache';
    const type = types[path.extname(found)] ?? 'application/octet-stream';
    res.writeHead(200, { 'content-type': type, 'content-length': statSync(found).size, 'cache-control': caching });
    createReadStream(found).pipe(res);
    return true;
  }
  const purpose = req.headers['sec-fetch-dest'];
  if (!isPage && (purpose === undefined || purpose === 'empty')) return false;
  res.writeHead(404, { 'content-type': 'text/plain' }).end(isPage ? 'The web app is not built: npm run build' : '');
  return true;
}
const isFile = (name: string) => existsSync(name) && statSync(name).isFile();
