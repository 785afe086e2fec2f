// Scenes are plain data: the browser (e2e/scenes/play.ts) and the phone bundles in Node (e2e/phones) play them.
import type { CommonParams } from '@/navigation/types';
import type { Ability, PhoneSettings } from '@/platform/phone/phone.types';

export type Step =
  /** Taps a label or a text on the top page, or in a dialog above it. */
  | { tap: string }
  | { tab: string }
  /** Types into the field with this label or placeholder; `submit` then presses the return key. */
  | { fill: string; text: string; submit?: boolean }
  /** Opens a root route as a push message does. */
  | { push: string; params?: object }
  /** Holds a code in front of the open scanner. */
  | { scan: string }
  /** Prepares the simulated phone's next answer. */
  | { answer: Ability; value: unknown }
  /** Scrolls down by this many screens. */
  | { scroll: number }
  | { waitFor: string };

export interface SceneOptions<Params = object> {
  /** Tells several scenes of one route apart. */
  name?: string;
  /** Sample params. They are sent as JSON, so callbacks are left out. */
  params?: Partial<Params> & CommonParams;
  /** Who opens it: 'guest', 'member' (13800138000) or another seeded account. Left out: member and guest. */
  who?: 'guest' | 'member' | `1${number}`;
  /** The launch itself is the scene: the first one, the next one, or one long after the installation. */
  launch?: 'first' | 'recent' | 'old';
  /** Settings of the simulated phone. */
  phone?: Partial<PhoneSettings>;
  /** Preparation, such as choosing a cabinet. The sweep injects no faults here. */
  before?: Step[];
  /** Replaces the push, for pages that a push can't open. */
  via?: Step[];
  /** What the user does once the page is open. */
  steps?: Step[];
  /** The route on top at the end, when it isn't the scene's own. */
  endsOn?: string;
  /** The dialog button that a user taps to leave, where the back button alone isn't meant to do it. */
  leaveBy?: string | RegExp;
  /** Limits the sweep's faults to requests whose host and path match. */
  requests?: RegExp;
  /** Findings of the sweep that are intended here, each with its reason. `cases` limits them to matching labels. */
  allow?: { blank?: string; noWayBack?: string; cases?: RegExp };
}

/** Scenes by route. A file covers some routes: `export default { … } satisfies Scenes<RootParams>`. */
export type Scenes<Routes> = {
  [Name in keyof Routes]?: SceneOptions<Routes[Name]> | SceneOptions<Routes[Name]>[];
};

export interface Scene extends SceneOptions {
  /** Such as "mall/login Login" or "shell/tabs AppMainTabContainer cart". Filters match it. */
  id: string;
  group: string;
  route: string;
  /** The routes that hold the scene's stack, outermost first. */
  inside: string[];
}

interface StackOptions extends Pick<SceneOptions, 'who' | 'phone' | 'before'> {
  /** The routes that hold this stack, outermost first. Each opens the next by `initialRouteName`. */
  inside?: string[];
}

type KeysOf<Union> = Union extends unknown ? keyof Union : never;
type Complete<Missing> = [Missing] extends [never] ? unknown : { routesWithoutScene: Missing };

/** Lists the scenes of one stack, by group. It doesn't compile while a route has none. */
export const stackScenes =
  <Routes>({ inside = [], ...defaults }: StackOptions = {}) =>
  <Groups extends Record<string, Scenes<Routes>>>(
    groups: Groups & Complete<Exclude<keyof Routes, KeysOf<Groups[keyof Groups]>>>,
  ): Scene[] =>
    Object.entries(groups as Record<string, Record<string, SceneOptions | SceneOptions[]>>).flatMap(
      ([group, routes]) =>
        Object.entries(routes).flatMap(([route, options]) =>
          [options].flat().map(scene => {
            const id = [group, route, scene.name].filter(Boolean).join(' ');
            return { ...defaults, ...scene, id, group, route, inside };
          }),
        ),
    );

export const MEMBER = '13800138000';
export const PASSWORD = 'grape-2026';

/** The account that opens a scene; undefined for a guest. */
export const accountOf = ({ who = 'member' }: Pick<Scene, 'who'>) =>
  who === 'guest' ? undefined : who === 'member' ? MEMBER : who;

/** The steps that open a scene's page in a started app, between its `before` and its `steps`. */
export const openingSteps = ({ launch, via, route, inside, params = {} }: Scene): Step[] => {
  if (via || launch) return via ?? [];
  const outermost = inside.reduceRight(
    (inner, push) => ({ push, params: { initialRouteName: inner.push, initialRouteParams: inner.params } }),
    { push: route, params: params as object },
  );
  return [outermost];
};
