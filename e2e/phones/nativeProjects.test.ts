// Gradle and Xcode cannot run in CI, so these tests read the generated projects.
import { execFile } from 'node:child_process';
import { copyFileSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { promisify } from 'node:util';
import { afterAll, beforeAll, expect, test } from 'vitest';
import settings from '../../build-settings.json';
import { imageNames, nativeImage } from '../../native/images';
import { Env } from '../../src/core/config/editions';

/** Prebuild has no output option, and would wipe a developer's own android/ and ios/. */
const project = '.expo/prebuild';
const android = 'android/app/src/main';
const sources = `${android}/java/${settings.applicationIdPrefix.replaceAll('.', '/')}/varnik`;
const ios = 'ios/Varnik';

const read = (file: string) => readFileSync(`${project}/${file}`, 'utf8');
const filesIn = (folder: string) => readdirSync(`${project}/${folder}`, { recursive: true, encoding: 'utf8' });

const removeProject = () => rmSync(project, { recursive: true, force: true });

afterAll(removeProject);
beforeAll(async () => {
  removeProject();
  mkdirSync(project, { recursive: true });
  for (const file of ['package.json', 'app.config.js', 'native.config.ts']) copyFileSync(file, `${project}/${file}`);
  for (const name of ['build-settings.json', 'native', 'node_modules', 'src'])
    symlinkSync(resolve(name), `${project}/${name}`);
  const env = { ...process.env, ENV: Env.VARNIK };
  await promisify(execFile)(process.execPath, [resolve('scripts/prebuild.mjs')], { cwd: project, env });
}, 300_000);

test('every edition has its images', () => {
  for (const edition of Object.values(Env))
    for (const name of imageNames)
      expect(readFileSync(nativeImage(edition, name)).toString('latin1', 1, 4)).toBe('PNG');
});

test("android: every image that the app's resources name exists", () => {
  const existing = filesIn(`${android}/res`).map((file) => file.replace(/^(\w+)[^/]*\/(\w+).*/, '@$1/$2'));
  const named = filesIn(android)
    .filter((file) => file.endsWith('.xml'))
    .flatMap((file) => read(`${android}/${file}`).match(/@(drawable|mipmap)\/\w+/g) ?? []);
  const own = ['@drawable/splashscreen_logo', '@drawable/notification_icon', '@mipmap/ic_launcher_foreground'];
  expect(named).toEqual(expect.arrayContaining(own));
  // Names that begin with "abc_" belong to AppCompat.
  expect(named.filter((name) => !name.includes('/abc_') && !existing.includes(name))).toEqual([]);
});

test('ios: the icon is 1024 px without alpha, and the splash screen has its logo', () => {
  const images = filesIn(`${ios}/Images.xcassets`).filter((file) => file.endsWith('.png'));
  expect(images).toContain('SplashScreenLogo.imageset/image@3x.png');
  const icon = images.find((file) => basename(file).startsWith('App-Icon'));
  const png = readFileSync(`${project}/${ios}/Images.xcassets/${icon}`);
  const trueColour = 2;
  expect([png.readUInt32BE(16), png.readUInt32BE(20), png[25]]).toEqual([1024, 1024, trueColour]);
  // Without an icon Expo writes a white one, which compresses to almost nothing.
  expect(png.length).toBeGreaterThan(10_000);
});

test.each(['Camera', 'LocationWhenInUse', 'Motion'])('ios: the %s prompt has a text and a translation', (name) => {
  const key = `NS${name}UsageDescription`;
  expect(read(`${ios}/Info.plist`)).toMatch(new RegExp(`${key}</key>\\s*<string>The app `));
  expect(read(`${ios}/Supporting/nb.lproj/InfoPlist.strings`)).toMatch(new RegExp(`${key}"? = "Appen `));
});

test("both projects pack the user guides of their own edition's languages", () => {
  expect(filesIn(`${android}/assets/pdf`).sort()).toEqual(['support_en.pdf', 'support_nb.pdf']);
  const guides = filesIn(ios).filter((file) => file.endsWith('.pdf'));
  expect(guides.sort()).toEqual(['support_varnik_en.pdf', 'support_varnik_nb.pdf']);
  for (const guide of guides) expect(read(`${ios}.xcodeproj/project.pbxproj`)).toContain(`${guide} in Resources`);
});

// Expo's own plugins and a new template can undo each of these without an error.
test.each([
  ['ios has a scene manifest', `${ios}/Info.plist`, /UIApplicationSceneManifest/],
  ['ios caches no responses', `${ios}/AppDelegate.swift`, /URLCache\.shared = [\s\S]*ReactNativeFactory\(/],
  ['android starts in portrait', `${android}/AndroidManifest.xml`, /screenOrientation="portrait"/],
  ['android can open http links', `${android}/AndroidManifest.xml`, /<queries>[\s\S]*scheme="http"/],
  ['android has a light theme', `${android}/res/values/styles.xml`, /"AppTheme" parent="Theme.AppCompat.Light/],
  [
    'android forgets an old tap before the new one',
    `${sources}/MainActivity.kt`,
    /removeExtra\("google.message_id"\)\s+super.onCreate/,
  ],
  [
    "android's HTTP client is made for commands, and caches nothing",
    `${sources}/MainApplication.kt`,
    /createClientBuilder\(\)\s+\.callTimeout\([\s\S]*pingInterval[\s\S]*isOneShot[\s\S]*WebSocketModule[\s\S]*loadReactNative/,
  ],
  ['android releases have their own key', 'android/app/build.gradle', /release \{[^}]*signingConfigs\.release/],
])('%s', (_, file, pattern) => {
  expect(read(file)).toMatch(pattern);
});

test('ios does not ask for background fetch', () => {
  expect(read(`${ios}/Info.plist`)).not.toContain('<string>fetch</string>');
});
