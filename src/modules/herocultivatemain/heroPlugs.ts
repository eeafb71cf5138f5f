import type { WordKey } from '@/globals/words'
import type { Changes } from '@/modules/home/changes'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type { PartControl } from '@/modules/panels/PartControl'
import type { Team } from './heroHooks'

/** A further tab. `Subject` is what its page shows: the hero, or the team. */
export interface PluggedTab<Subject> {
  readonly title: WordKey
  /** Lower ones stand first. */
  readonly order: number
  /** Made once, and as large as the room under the tabs. It is drawn with its host, and asks for the subject then. */
  part(subject: () => Subject): PartControl
  wanted?(subject: Subject): unknown
  /** A hook that says no also tells the player why. */
  mayOpen?(subject: Subject): boolean
  isShut?(subject: Subject): unknown
  redPoint?(subject: Subject): unknown
}

/** A picture with a word below it, beside a team. */
export interface TeamButton {
  readonly title: WordKey
  readonly order: number
  icon(team: Team): string
  tap(team: Team): void
  /** The hero page has opened: what many tap there next may come while nothing else does. */
  fetchAhead?(): void
  /** On the hero page the team's `fightType` is 0. */
  wanted?(team: Team): unknown
  redPoint?(team: Team): unknown
}

/** What a feature adds to the hero page, the hero's own page and the pickers. Keys are the names of the buttons. */
export interface HeroPlug {
  readonly pageTabs?: Readonly<Record<string, PluggedTab<Team>>>
  /** Only heroes that the player holds have them. */
  readonly infoTabs?: Readonly<Record<string, PluggedTab<VOItemHero>>>
  readonly teamButtons?: Readonly<Record<string, TeamButton>>
  /** Besides those of the bag: the events after which the pages draw again. */
  changes?(): Changes
}

/** The default export of every `heroPlug.ts`. They load with the pages, so they cost nothing at the start. */
export const heroPlugs = (): HeroPlug[] =>
  Object.values(import.meta.glob<HeroPlug>('../**/heroPlug.ts', { eager: true, import: 'default' }))

/** The tabs or buttons of all plugs, in their order. */
export const plugged = <Entry extends { readonly order: number }>(
  of: (plug: HeroPlug) => Readonly<Record<string, Entry>> | undefined,
): [name: string, entry: Entry][] =>
  heroPlugs()
    .flatMap(plug => Object.entries(of(plug) ?? {}))
    .sort(([, a], [, b]) => a.order - b.order)
