import type { Files } from './files';

type Entry = { time: Date /** The file's URL; absent for folders. */; content?: string };

/** The in-memory file system, by path. Web stand-ins of native SDKs write here. */
export const written = new Map<string, Entry>([['/documents', { time: new Date() }]]);
const below = (folder: string) => [...written.keys()].filter((path) => path.startsWith(`${folder}/`));
function found(path: string) {
  const entry = written.get(path);
  if (!entry) throw new Error('No such file');
  return entry;
}

export const files: Files = {
  documents: '/documents',
  exists: async (path) => written.has(path),
  async makeFolder(path) {
    if (!written.has(path)) written.set(path, { time: new Date() });
  },
  async list(folder) {
    found(folder);
    return below(folder).flatMap((path) => {
      const name = path.slice(folder.length + 1);
      const { content, time } = found(path);
      return content === undefined || name.includes('/') ? [] : [{ name, path, time }];
    });
  },
  async move(from, to) {
    written.set(to, found(from));
    written.delete(from);
  },
  async remove(path) {
    found(path);
    for (const each of [path, ...below(path)]) written.delete(each);
  },
  address: ({ path }) => written.get(path)?.content ?? '',
};
