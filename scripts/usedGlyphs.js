// The Material icon sets name nearly 10,000 glyphs, and their tables are built at every start. Production bundles get
// tables of only the names that appear as a string in the app's or Paper's source.
const { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const sources = ['src', 'node_modules/react-native-paper/src'];
const sets = ['MaterialCommunityIcons', 'MaterialIcons'];
const tableOf = (set) => `./vendor/react-native-vector-icons/glyphmaps/${set}.json`;

function quotedWords() {
  const words = new Set();
  for (const folder of sources)
    for (const file of readdirSync(path.join(root, folder), { recursive: true }))
      if (/\.tsx?$/.test(file))
        for (const [word] of readFileSync(path.join(root, folder, file), 'utf8').matchAll(/(?<=['"`])[\w-]+(?=['"`])/g))
          words.add(word);
  return words;
}

/** Writes the tables. Returns their files, by the import that each replaces. */
exports.writeUsedGlyphs = () => {
  const words = quotedWords();
  const files = new Map();
  mkdirSync(path.join(root, '.expo/glyphs'), { recursive: true });
  for (const set of sets) {
    const all = require(path.join(root, 'node_modules/@expo/vector-icons/build', tableOf(set)));
    const used = Object.entries(all).filter(([name]) => words.has(name));
    const file = path.join(root, '.expo/glyphs', `${set}.json`);
    // Replaced in one step: another Metro process may be reading the file.
    writeFileSync(`${file}.${process.pid}`, JSON.stringify(Object.fromEntries(used)));
    renameSync(`${file}.${process.pid}`, file);
    files.set(tableOf(set), file);
  }
  return files;
};
