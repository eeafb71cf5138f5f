/** What the scene table says about a scene. Flags are 1 or absent. */
export interface SceneRow {
  /** One of `SceneLayer`; by default the scene stands among the common ones, above home. */
  readonly layer?: number
  /** Keeps its designed size and stands in the middle; otherwise it fills the screen. */
  readonly center?: 0 | 1
  /** Springs up and shrinks away. */
  readonly animation?: 0 | 1
  /** Ids of the scenes that stay open when this one opens, separated by commas. */
  readonly union?: string | number
  /** All scenes stay open when this one opens. */
  readonly coexist?: 0 | 1
  /** Stays open whatever opens. */
  readonly longtime?: 0 | 1
  /** Hides the scene under it while it is on top. */
  readonly hideold?: 0 | 1
  /** Is never hidden by the scene above it. */
  readonly queue?: 0 | 1
  /** What lies under it is dimmed and takes no taps. */
  readonly mask?: 0 | 1
  /** Shows what the player has just gained: other news wait until it has closed. */
  readonly celebrates?: 0 | 1
  /** Which of home's buttons are hidden while it is on top. */
  readonly hideButton?: number
}

export interface SceneEntry extends SceneRow {
  /** Unique in the whole game; the build says when it isn't. */
  readonly id: number
}

/**
 * The scenes of a feature, in its file `scenes.ts`, from which the scene table is built:
 * `export const taskScenes = { main: { id: 35, ...panel } } satisfies Scenes`.
 */
export type Scenes = Readonly<Record<string, SceneEntry>>

export const SceneLayer = {
  hint: 1,
  home: 2,
  activity: 3,
  top: 4,
  topUI: 5,
  topMax: 6,
  popView: 7,
} as const

/** Scenes that the framework itself knows. */
export const SceneId = {
  activityHub: 1,
  homePage: 14,
  chat: 107,
  share: 233,
} as const

// The usual kinds of scenes. A scene that differs says so after its kind: `{ id: 36, ...dialog, mask: 0 }`.

/** One of the pages between which home's tabs switch. */
export const homePage = { layer: SceneLayer.home } as const

/** One of the pages between which the activity hub switches. The hub closes the one before it. */
export const activityPage = { layer: SceneLayer.activity, coexist: 1 } as const

/** What a tab of the guild's page shows. It lies over that page, and keeps clear of `guildBars`. */
export const guildTabPage = { ...homePage, coexist: 1 } as const

/** Fills the screen. What was open is there again when it closes. */
export const panel = { coexist: 1, hideold: 1 } as const

/** A box in the middle; what was open is dimmed. */
export const dialog = { center: 1, animation: 1, coexist: 1, mask: 1 } as const

/** A small view for `showPopView`, beside what was tapped; a tap elsewhere closes it. */
export const popView = dialog
