import { onDemand } from '@/common/subloading/onDemand'
import type { Dispatcher } from '@/engine/Dispatcher'
import type { Changes } from '@/modules/home/changes'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'

// The ways into the pickers. A mode brings its data and sends its own requests: the pickers know no mode.

/** Of a mode with one team. */
export interface TeamChoice {
  readonly fightType: number
  /** A hero id for each slot; 0 in an empty one. */
  readonly heroIds: readonly number[]
  /** Heroes that can't be chosen. One that stands in a slot already stays there. */
  readonly disabled?: readonly number[]
  /** In place of the player's own heroes: for modes that lend some. */
  candidates?(): readonly VOItemHero[]
  /** Where only some may take part. The others are listed last. */
  readonly allowed?: readonly number[]
  /** A sentence over the team. */
  readonly bubble?: string
  /** Where the team may wear a legend gem. With `isOptional` nobody is warned of a missing one. */
  readonly gem?: {
    get(): RealItem | undefined
    set(gem: RealItem | undefined): void
    readonly isOptional?: boolean
    /** Where it is sent with the heroes only: another one was chosen. */
    isUnsent?(): boolean
  }
  readonly changes?: Changes
  /** Of the page that asks. If it closes meanwhile, its event is over, and nobody waits for the team. */
  readonly closing?: Dispatcher<'CLOSED'>
  /** With the heroes in the order of their slots. */
  confirm(heroes: VOItemHero[]): void
}

/** One of a mode's teams, as its server has told it. */
export interface VoCommonHeroTeamData {
  /** From 1. */
  readonly teamPostion: number
  readonly locked: boolean
  /** One for each slot. */
  readonly heros: readonly (VOItemHero | undefined)[]
  readonly gems?: RealItem
}

/** Of a mode with several teams, of which the server may lock some. */
export interface TeamsChoice {
  readonly fightType: number
  teams(): readonly VoCommonHeroTeamData[]
  /** After these the teams are read again. What was chosen and not sent stays, where a team is still open. */
  readonly changes: Changes
  /** By team: a hero id for each slot. A team with a free slot has 0 in all. */
  sendTeams(teams: Map<number, number[]>): void
  sendGems(gems: Map<number, RealItem | undefined>): void
}

export interface GemsChoice extends Pick<TeamsChoice, 'teams' | 'sendGems' | 'changes'> {
  /** One gem may serve all teams. */
  readonly sharesGems?: boolean
}

const withTeam = onDemand(() => import('./CommonChooseHeroNewControl'))
const withTeams = onDemand(() => import('./panel_team_has_locked/CommonChooseTeamHeroControl'))
const withGems = onDemand(() => import('./panel_team_has_locked/CommonChooseTeamGemControl'))
const withGroup = onDemand(
  () => import('../battleArrayGroup/panel_battleArrayGroup_change/BattleArrayGroupChangeControl'),
)

export const pickTeam = (choice: TeamChoice): void =>
  withTeam(({ CommonChooseHeroNewControl }) => CommonChooseHeroNewControl.getInstance().openScene(choice))

export const pickTeams = (choice: TeamsChoice, position = 1): void =>
  withTeams(({ CommonChooseTeamHeroControl }) =>
    CommonChooseTeamHeroControl.getInstance().openScene(choice, position),
  )

export const pickGems = (choice: GemsChoice, position = 1): void =>
  withGems(({ CommonChooseTeamGemControl }) =>
    CommonChooseTeamGemControl.getInstance().openScene(choice, position),
  )

/** The three line-ups of a league. Without `groupRow` it is the row of the match's fight type. */
export const editArrayGroup = (
  matchType: number,
  showMatch = true,
  groupRow = 0,
  onCancel?: () => void,
): void =>
  withGroup(({ BattleArrayGroupChangeControl }) =>
    BattleArrayGroupChangeControl.getInstance().showBattleArrayGroupChange(
      matchType,
      showMatch,
      groupRow,
      onCancel,
    ),
  )
