import { Directory, File, Paths } from 'expo-file-system';

export type FoundFile = { name: string; path: string; time: Date };
/** Files by their absolute path. Each call may fail. */
export type Files = {
  /** The app's own folder for documents, without a slash at its end. */
  documents: string;
  exists(path: string): Promise<boolean>;
  /** With the folders above it; one that is there already stays as it is. */
  makeFolder(path: string): Promise<void>;
  /** The files of a folder, without the folders in it. */
  list(folder: string): Promise<FoundFile[]>;
  /** Replaces a file that is there already. */
  move(from: string, to: string): Promise<void>;
  /** A file, or a folder with all that is in it. */
  remove(path: string): Promise<void>;
};

const uri = (path: string) => `file://${path.split('/').map(encodeURIComponent).join('/')}`;
const path = (of: string) => decodeURIComponent(of.replace(/^file:\/\//, '')).replace(/\/$/, '');
const at = (where: string) => (Paths.info(uri(where)).isDirectory ? new Directory(uri(where)) : new File(uri(where)));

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
  remove: async (where) => at(where).delete(),
};
