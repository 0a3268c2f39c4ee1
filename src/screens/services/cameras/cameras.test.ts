/*
 * Tests the camera helpers without a device: the hash against Node's own, the player's reducer by
 * replaying lists of events, and the preview files through the in-memory `written` map.
 */
import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { EZVIZ_DIR } from '#/homes/cameras';
import { written } from '#/platform/files.web';
import { md5 } from './md5';
import { idle, type PlayerEvent, playerReducer } from './playerState';
import { newCapturePath, readPreviews, removeCaptures, storePreview } from './previews';

// MD5 works in 64-byte blocks and appends at least 9 bytes, so 55 bytes still fit in one block
// while 56 and 64 need a second. The accented letter and the emoji check the encoding to UTF-8
// bytes.
test.each(['', 'abc', 'blåbær😀', ...[55, 56, 64, 200].map((length) => 'x'.repeat(length))])('md5 %#', (text) => {
  expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
});

const camera = { deviceSerial: 'A', cameraNo: 1, cameraName: 'Garden' };
const open = (isEncrypt: boolean, password = '', fullScreen = false): PlayerEvent => ({
  type: 'open',
  camera,
  device: { deviceSerial: 'A', isEncrypt, cameraInfo: [camera], cache: { password } },
  fullScreen,
});
const started = { type: 'started' } as const;
/**
 * Has to be the number `isWrongCode` compares with; any other would end the cases below in `idle`
 * instead of `asking`.
 */
const wrongCode = { type: 'failed', error: 400036 } as const;

// Several cases end with late player events, which must not revive a closed player or skip the
// question.
test.each<[PlayerEvent[], object]>([
  [[open(false)], { status: 'starting', code: undefined }],
  [[open(true, 'OLD'), started, { type: 'switchMode' }], { status: 'playing', code: 'OLD', fullScreen: true }],
  [[open(true)], { status: 'asking' }],
  [[open(true, 'OLD'), wrongCode, started], { status: 'asking' }],
  [
    [open(true, 'OLD', true), wrongCode, { type: 'code', code: 'NEW' }],
    { status: 'starting', code: 'NEW', fullScreen: true },
  ],
  [[open(false), started, { type: 'failed', error: 395404 }], idle],
  [[open(false), { type: 'close' }, started, wrongCode], idle],
])('the player, case %#', (events, expected) => {
  expect(events.reduce(playerReducer, idle)).toMatchObject(expected);
});

test('a preview is replaced only by an existing capture of its own opening, under a safe name', async () => {
  const write = (path: string, content: string) => written.set(path, { time: new Date(), content });
  const [earlier, current] = [newCapturePath(), newCapturePath()];
  write(`${EZVIZ_DIR}/A.jpg`, 'old');
  write(earlier, 'another camera');
  expect(await storePreview(current, 'A')).toBeUndefined();
  // The waiting capture is not listed, since its name without the extension still contains a dot.
  expect([...(await readPreviews())!.keys()]).toEqual(['A']);

  await removeCaptures();
  write(current, 'new');
  for (const serial of ['../A', 'temp', '']) expect(await storePreview(current, serial)).toBeUndefined();
  expect(written.get(`${EZVIZ_DIR}/A.jpg`)?.content).toBe('old');
  await storePreview(current, 'A');
  // One remaining content proves that the capture was moved, not copied, and that it replaced the
  // old picture.
  expect([...written.values()].flatMap(({ content }) => content ?? [])).toEqual(['new']);
});
