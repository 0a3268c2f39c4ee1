// The browser's page and what it loads beside the app's code. Made whenever the bundler starts, so that it is never out of date.
const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
require('tsx/cjs');
const { glyphOn } = require('../src/components/theme/contrast.ts');
const { looks } = require('../src/core/config/looks.ts');

const root = path.join(__dirname, '..');

// Only what changed: several bundlers may run side by side and read these files.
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
