// Generates the web page in public/. Runs whenever Metro starts, so the page is never stale.
const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
require('tsx/cjs');
const { glyphOn } = require('../src/components/theme/contrast.ts');
const { looks } = require('../src/core/config/looks.ts');

const root = path.join(__dirname, '..');

// Skip unchanged files: another Metro process may be reading them.
function write(name, content) {
  const file = path.join(root, 'public', name);
  if (!existsSync(file) || !readFileSync(file).equals(content)) writeFileSync(file, content);
}

exports.makePageFiles = () => {
  mkdirSync(path.join(root, 'public'), { recursive: true });
  const editions = Object.fromEntries(
    Object.entries(looks).map(([edition, { name, colour }]) => [edition, { name, colour, text: glyphOn(colour) }]),
  );
  const page = readFileSync(path.join(__dirname, 'page.html'), 'utf8');
  write('index.html', Buffer.from(page.replace('EDITIONS', JSON.stringify(editions))));
};
