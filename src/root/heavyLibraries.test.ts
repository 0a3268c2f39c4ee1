import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';

// Metro moves a module that two lazy chunks share into a chunk that loads at start-up. So each heavy library may be
// imported statically only by the modules listed here, which are reached through a single `import()`.
const importers = {
  'react-native-sortables': ['components/List/Draggable'],
  'react-native-reanimated': ['components/List/Draggable'],
  lottie: ['platform/Animation'],
  '@quidone/': ['components/Wheel/Drum'],
  'd3-': ['components/Chart/Chart', 'components/Chart/Plot', 'components/Chart/geometry'],
  'react-native-maps': ['platform/PositionMap'],
  'react-native-pdf': ['platform/PdfViewer', 'screens/settings/support/HelpCentre'],
  'expo-camera': ['platform/CodeCamera'],
  'country-flag-icons': [],
  'libphonenumber-js': [],
};

const singleFlag = /^country-flag-icons\/string\/3x2\/\w+$/;

const modules = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test|\.d)\.tsx?$/.test(file) && !file.startsWith('i18n'))
  .map((file) => {
    const source = readFileSync(path.join('src', file), 'utf8');
    const resolve = (target: string) =>
      target.startsWith('.') ? path.posix.join(path.dirname(file), target) : target.replace('#/', '');
    const targets = (pattern: RegExp) => [...source.matchAll(pattern)].map(([, target]) => resolve(target!));
    return {
      name: file.replace(/(\/index)?(\.web)?\.tsx?$/, ''),
      eager: targets(/^(?:import|export) (?!type )[^;']*from '([^']+)'/gm),
      lazy: targets(/\bimport\('([^']+)'\)/g),
    };
  });

test.each(Object.entries(importers))('%s is loaded on demand, from one place', (library, expected) => {
  const found = new Set<string>();
  const isHeavy = (target: string) => (target.startsWith(library) && !singleFlag.test(target)) || found.has(target);
  for (let size = -1; size < found.size; ) {
    size = found.size;
    for (const { name, eager } of modules) if (eager.some(isHeavy)) found.add(name);
  }
  expect([...found].sort()).toEqual(expected);
  expect(modules.filter(({ lazy }) => lazy.some(isHeavy))).toHaveLength(1);
});
