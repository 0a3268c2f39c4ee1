// Generates the web page in public/. Runs whenever Metro starts, so the page is never stale.
const { existsSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
require('tsx/cjs');
const { helpDocuments } = require('../native/help.ts');
const { glyphOn } = require('../src/components/theme/contrast.ts');
const { looks } = require('../src/core/config/looks.ts');

const root = path.join(__dirname, '..');

// Skip unchanged files: another Metro process may be reading them.
function write(name, content) {
  const file = path.join(root, 'public', name);
  mkdirSync(path.dirname(file), { recursive: true });
  if (!existsSync(file) || !readFileSync(file).equals(content)) writeFileSync(file, content);
}

/** What `platform/PdfViewer.web.tsx` loads at run time. One web build serves every edition and both platforms. */
function copyPdfFiles() {
  for (const name of ['pdf.min.mjs', 'pdf.worker.min.mjs'])
    write(`pdfjs/${name}`, readFileSync(require.resolve(`pdfjs-dist/legacy/build/${name}`)));
  for (const edition of Object.keys(looks))
    for (const { source, target } of [...helpDocuments('android', edition), ...helpDocuments('ios', edition)])
      write(`bundle-assets/${edition}/${target}`, readFileSync(path.join(root, source)));
}

exports.makePageFiles = () => {
  copyPdfFiles();
  const editions = Object.fromEntries(
    Object.entries(looks).map(([edition, { name, colour }]) => [edition, { name, colour, text: glyphOn(colour) }]),
  );
  const page = readFileSync(path.join(__dirname, 'page.html'), 'utf8');
  write('index.html', Buffer.from(page.replace('EDITIONS', JSON.stringify(editions))));
};
