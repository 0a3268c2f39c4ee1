import { Directory, File, Paths } from 'expo-file-system';

export type FoundFile = { name: string; path: string; time: Date };
/** File access by absolute path. Every call may reject. */
export type Files = {
  /** The app's documents directory, without a trailing slash. */
  documents: string;
  exists(path: string): Promise<boolean>;
  /** Creates missing parents; succeeds if the folder exists. */
  makeFolder(path: string): Promise<void>;
  /** Lists files only, not subfolders. */
  list(folder: string): Promise<FoundFile[]>;
  /** Overwrites an existing file. */
  move(from: string, to: string): Promise<void>;
  /** Removes a file, or a folder recursively. */
  remove(path: string): Promise<void>;
  /** The URI for an `Image`. It changes with the file's time, so a replaced picture is not taken from a cache. */
  address(file: FoundFile): string;
};

const uri = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;
const path = (of: string) => decodeURIComponent(of.replace(/^file:\/\//, '')).replace(/\/$/, '');
const entryAt = (where: string) =>
  Paths.info(uri(where)).isDirectory ? new Directory(uri(where)) : new File(uri(where));

export const files: Files = {
  documents: path(Paths.document.uri),
  exists: async (where) => Paths.info(uri(where)).exists,
  makeFolder: async (where) => new Directory(uri(where)).create({ intermediates: true, idempotent: true }),
  list: async (folder) =>
    new Directory(uri(folder))
      .list()
      .flatMap((entry) =>
        entry instanceof File
          ? [{ name: entry.name, path: path(entry.uri), time: new Date(entry.modificationTime ?? 0) }]
          : [],
      ),
  move: (from, to) => new File(uri(from)).move(new File(uri(to)), { overwrite: true }),
  remove: async (where) => entryAt(where).delete(),
  address: (file) => `${uri(file.path)}/?${file.time.toISOString()}`,
};
