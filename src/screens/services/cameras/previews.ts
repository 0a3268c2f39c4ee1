// One reference picture per camera device, as a file named after its serial.
import { nanoid } from '@reduxjs/toolkit';
import { EZVIZ_DIR } from '#/homes/cameras';
import { type FoundFile, files } from '#/platform/files';

export type Previews = ReadonlyMap<string, FoundFile>;

/** A serial comes from outside and becomes a file name. */
const isSafeSerial = (serial: string) => /^[\w-]+$/.test(serial) && serial.toLowerCase() !== 'temp';

let queue: Promise<unknown> = Promise.resolve();
/** Serializes file work, so that removing leftovers never overtakes a store. Failures give `undefined`. */
function enqueue<Result>(work: () => Promise<Result>) {
  const result = queue.then(work).catch(() => undefined);
  queue = result;
  return result;
}

async function listFolder() {
  await files.makeFolder(EZVIZ_DIR);
  return files.list(EZVIZ_DIR);
}

async function listPreviews(): Promise<Previews> {
  const entries = (await listFolder()).map((file) => [/^(.+)\.[a-z]+$/i.exec(file.name)?.[1] ?? '', file] as const);
  return new Map(entries.filter(([serial]) => isSafeSerial(serial)));
}
export const readPreviews = () => enqueue(listPreviews);

/**
 * Where one opening of the player captures to. The SDK writes at an unknown later time, so a shared name could hand one
 * camera's picture to the next.
 */
export const newCapturePath = () => `${EZVIZ_DIR}/temp.${nanoid(8)}.jpg`;

export const removeCaptures = () =>
  enqueue(async () => {
    for (const { name, path } of await listFolder()) if (name.startsWith('temp.')) await files.remove(path);
  });

/** Makes the capture the device's preview. Resolves with all previews, or `undefined` if nothing changed. */
export const storePreview = (capturePath: string, serial: string) =>
  enqueue(async () => {
    if (!isSafeSerial(serial) || !(await files.exists(capturePath))) return undefined;
    await files.move(capturePath, `${EZVIZ_DIR}/${serial}.jpg`);
    return listPreviews();
  });
