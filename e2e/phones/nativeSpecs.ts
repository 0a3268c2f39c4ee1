// Reads the native modules' interfaces from the installed packages' sources, so that no stub can offer more than a phone.
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

export type Os = 'android' | 'ios';
export type Members = { functions: Map<string, 'sync' | 'async'>; properties: Set<string> };
export type ExpoModule = Members & { classes: Map<string, Members>; view?: Members };
export type CoreFunction = { optional: boolean; parameters: number; returns: 'nothing' | 'promise' | 'value' };

const packages = `${import.meta.dirname}/../../node_modules`;
const namesOf = (names: RegExp) => readdirSync(packages).filter((name) => names.test(name));
const sources = (folder: string, wanted: RegExp) =>
  readdirSync(`${packages}/${folder}`, { recursive: true, encoding: 'utf8' })
    .filter((file) => wanted.test(file) && !/(^|\/)(node_modules|lib|dist|\w*[Tt]ests?)\//.test(file))
    .map((file) => `${packages}/${folder}/${file}`);

const newMembers = (): Members => ({ functions: new Map(), properties: new Set() });
const line = /^( *)(Name|Class|View|(?:Static)?(?:Async)?Function|Property|Constant)(?:<.*>)?\(\s*(?:"(\w+)"|([\w.]+))/;

/** Parses Expo's module definitions line by line. The members of a class or view are indented further. */
function readExpoModules(source: string) {
  const modules = new Map<string, ExpoModule>();
  let module: ExpoModule | undefined;
  let members = newMembers();
  let depth = 0;
  for (const text of source.split('\n')) {
    const [, indent = '', kind, quoted, constant = ''] = text.match(line) ?? [];
    if (!kind) continue;
    if (kind === 'Name') {
      const name = quoted ?? source.match(new RegExp(`${constant.replace('Self.', '')}\\b.* = "(\\w+)"`))?.[1];
      module = { ...newMembers(), classes: new Map() };
      if (name) modules.set(name, module);
      depth = indent.length;
    }
    if (!module || kind === 'Name') continue;
    if (indent.length === depth) members = module;
    const name = quoted ?? constant.replace('.self', '');
    if (kind === 'Class' || kind === 'View') {
      members = newMembers();
      if (kind === 'Class') module.classes.set(name, members);
      else module.view ??= members;
    } else if (kind.endsWith('Function')) members.functions.set(name, kind.includes('Async') ? 'async' : 'sync');
    else members.properties.add(name);
  }
  return modules;
}
export function expoModules(os: Os) {
  const native = os === 'android' ? /^android\/.*\.kt$/ : /^ios\/.*\.swift$/;
  const files = namesOf(/^expo(-|$)/).flatMap((folder) => sources(folder, native));
  return new Map(files.flatMap((file) => [...readExpoModules(readFileSync(file, 'utf8'))]));
}

type Type = { type: string; typeAnnotation?: Type; returnTypeAnnotation?: Type; elementType?: Type; params?: object[] };
type ModuleSpec = {
  type: string;
  moduleName: string;
  excludedPlatforms?: string[];
  spec: { methods: { name: string; optional: boolean; typeAnnotation: Type }[] };
};
type Parser = { parseFile(file: string): { modules: Record<string, ModuleSpec> } };
const load = createRequire(import.meta.url);

/** Parses the codegen specs of React Native and of its libraries. */
function readSpecs() {
  const { FlowParser } = load('@react-native/codegen/lib/parsers/flow/parser');
  const { TypeScriptParser } = load('@react-native/codegen/lib/parsers/typescript/parser');
  const parsers: Record<string, Parser> = { js: new FlowParser(), ts: new TypeScriptParser() };
  return ['react-native/src/private', ...namesOf(/^react-native-/)]
    .flatMap((folder) => sources(folder, /(^|\/)Native\w+\.(js|ts)$/))
    .filter((file) => readFileSync(file, 'utf8').includes('TurboModuleRegistry'))
    .flatMap((file) => Object.values(parsers[file.slice(-2)]!.parseFile(file).modules))
    .filter(({ type }) => type === 'NativeModule');
}
let specs: ModuleSpec[] | undefined;

/** Modules whose spec names no platform, but which exist on only one. */
const platformOnly: Record<Os, string[]> = {
  android: ['AccessibilityInfo', 'DeviceEventManager', 'HeadlessJsTaskSupport', 'ShareModule', 'SoundManager'],
  ios: ['AccessibilityManager', 'ActionSheetManager', 'AlertManager', 'KeyboardObserver', 'LinkingManager'],
};

function returns(type: Type | undefined): CoreFunction['returns'] {
  if (type?.type === 'VoidTypeAnnotation') return 'nothing';
  return type?.elementType?.type === 'VoidTypeAnnotation' ? 'promise' : 'value';
}
export function coreModules(os: Os) {
  specs ??= readSpecs();
  const foreign = platformOnly[os === 'ios' ? 'android' : 'ios'];
  const available = specs.filter(
    ({ moduleName: name, excludedPlatforms: excluded = [] }) =>
      !foreign.includes(name) && (name.endsWith('Cxx') || !excluded.some((other) => other.toLowerCase() === os)),
  );
  return new Map(
    available.map(({ moduleName, spec }) => {
      const functions = spec.methods.map(({ name, optional, typeAnnotation }): [string, CoreFunction] => {
        const type = typeAnnotation.typeAnnotation ?? typeAnnotation;
        return [name, { optional, parameters: type.params?.length ?? 0, returns: returns(type.returnTypeAnnotation) }];
      });
      return [moduleName, new Map(functions)];
    }),
  );
}
