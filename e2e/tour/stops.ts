// Finds the features' tour tables and flattens them into stops. Shared by the browser's tour and the phones'.
import { readdirSync } from 'node:fs';
import path from 'node:path';
import type { Session, Step } from '#/testing/tour';

export type Stop = {
  feature: string;
  /** The route names from the outermost navigator down to the screen. */
  path: string[];
  /** Unique within the feature: "DovralSettings.Advanced", "Dashboard-resident". */
  id: string;
  session: Session;
  /** Each leg runs its `via` steps, then opens its route. */
  legs: { via: Step[]; route: string; params: unknown[] }[];
  steps: Step[];
};

/** A row of either kind, without the route types that the tables were checked against. */
type Row = Session & {
  variant?: string;
  via?: Step[];
  params?: unknown;
  steps?: Step[];
  screens?: Table;
  alone?: true;
};
export type Table = Record<string, Row | Row[]>;

export const tourFiles = () =>
  readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => path.basename(file) === 'tour.ts' && path.dirname(file) !== 'testing')
    .sort()
    .map((file) => path.resolve('src', file));

/** "src/screens/services/aubrel/tour.ts" belongs to "services-aubrel". */
const featureOf = (file: string) =>
  path
    .relative('src', path.dirname(file))
    .split(path.sep)
    .filter((folder) => folder !== 'screens')
    .join('-');

function flatten(table: Table, parent: Stop): Stop[] {
  return Object.entries(table).flatMap(([route, rows], index) =>
    [rows].flat().flatMap(({ variant, via = [], params, steps = [], screens, alone, ...session }) => {
      // A navigator renders its first screen as it opens, so it must be given that screen's params too.
      const outer = parent.legs.map((leg) =>
        index === 0 && leg === parent.legs.at(-1) ? { ...leg, params: [...leg.params, params] } : leg,
      );
      const stop: Stop = {
        feature: parent.feature,
        path: [...parent.path, route],
        id: [parent.id, variant ? `${route}-${variant}` : route].filter(Boolean).join('.'),
        session: { ...parent.session, ...session },
        legs: alone ? outer : [...outer, { via, route, params: [params] }],
        steps,
      };
      return screens ? flatten(screens, stop) : [stop];
    }),
  );
}

/** The stops of every table that a `tour.ts` exports. */
export function stopsOf(file: string, tables: Record<string, Table>): Stop[] {
  const root: Stop = { feature: featureOf(file), path: [], id: '', session: {}, legs: [], steps: [] };
  const stops = Object.values(tables).flatMap((table) => flatten(table, root));
  const twin = stops.find((stop, index) => stops.findIndex(({ id }) => id === stop.id) < index);
  if (twin) throw new Error(`${file}: the rows of ${twin.id} need a \`variant\` each`);
  return stops;
}

/** Keeps the features and routes named in the variable TOUR; all of them if it is empty. */
export function selected(stops: Stop[], names: string[] = process.env.TOUR?.split(' ').filter(Boolean) ?? []) {
  const matches = (stop: Stop, name: string) => stop.feature === name || stop.id === name || stop.path.includes(name);
  const unknown = names.find((name) => !stops.some((stop) => matches(stop, name)));
  if (unknown) {
    const features = [...new Set(stops.map(({ feature }) => feature))].join(', ');
    throw new Error(`"${unknown}" is neither a route nor a feature (${features})`);
  }
  return stops.filter((stop) => names.length === 0 || names.some((name) => matches(stop, name)));
}

export const sessionKey = ({ session }: Stop) => JSON.stringify(Object.entries(session).sort());

/** Splits the stops into batches of one feature each, which run in parallel. Stops that share a session are adjacent. */
export function batches(stops: Stop[], size: number) {
  return [...new Set(stops.map(({ feature }) => feature))].flatMap((feature) => {
    const own = stops.filter((stop) => stop.feature === feature);
    const sorted = [...new Set(own.map(sessionKey))].flatMap((key) => own.filter((stop) => sessionKey(stop) === key));
    const count = Math.ceil(sorted.length / size);
    return Array.from({ length: count }, (_, index) => ({
      title: count > 1 ? `${feature} ${index + 1}/${count}` : feature,
      stops: sorted.slice((index * sorted.length) / count, ((index + 1) * sorted.length) / count),
    }));
  });
}
