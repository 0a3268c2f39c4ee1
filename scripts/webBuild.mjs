// Builds the web app into dist/, unless dist/ was built from the current sources.
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expo, run } from './processes.mjs';

const stampFile = 'dist/.sources';

const filesIn = (folder, recursive) =>
  readdirSync(folder, { recursive, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name));

/** Hashes contents, not modification times: a rebase touches files without changing them. */
function hashSources() {
  const files = [
    ...filesIn('.', false),
    ...filesIn('src', true),
    ...filesIn('scripts', false),
    ...['help', 'native/placeholders/help'].filter(existsSync).flatMap((folder) => filesIn(folder, true)),
    ...filesIn('e2e', true).filter((file) => file.endsWith('.tsx')),
  ].filter((file) => !/(\.test\.ts|\btour\.ts|\.md)$/.test(file));
  const hash = createHash('sha1').update(process.env.ENV ?? '');
  for (const file of files.sort()) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/** Resolves with false if the build failed. */
export async function buildWebIfStale() {
  const sources = hashSources();
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === sources) return true;

  console.log('Building the web app…');
  rmSync(stampFile, { force: true });
  // Expo lists every asset on stdout; errors go to stderr.
  const code = await run(expo('export', '--platform', 'web'), { stdio: ['ignore', 'ignore', 'inherit'] });
  if (code === 0) writeFileSync(stampFile, sources);
  return code === 0;
}
