import { Alert } from 'react-native';
import { expect, test, vi } from 'vitest';
import './appState';

test('phones show one alert after the other, only while the app is active, and none that was aborted', async () => {
  const { systemAlert } = await vi.importActual<typeof import('./alert')>('./alert.ts');
  const shown: { title: string; press: () => void }[] = [];
  vi.spyOn(Alert, 'alert').mockImplementation((title, _message, buttons) => {
    shown.push({ title, press: buttons![0]!.onPress! });
  });
  const titles = async () => {
    await new Promise((turn) => setTimeout(turn));
    return shown.map(({ title }) => title);
  };
  phone.background();
  systemAlert({ title: 'A' });
  const aborted = systemAlert({ title: 'Aborted', signal: AbortSignal.abort() });
  const last = systemAlert({ title: 'B' });
  expect(await titles()).toEqual([]);
  phone.foreground();
  expect(await titles()).toEqual(['A']);
  shown[0]!.press();
  expect(await titles()).toEqual(['A', 'B']);
  shown[1]!.press();
  expect([await aborted, await last]).toEqual([null, 0]);
});
