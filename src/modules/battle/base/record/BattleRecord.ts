import type { BattleSetup } from '../BattleSetup'

/** What a person can do in a battle. Towers are named by their squares. */
export type PlayerAction = { readonly camp: number } & ( // Only test builds name a merge level.
  | { readonly type: 'summon'; readonly mixLevel?: number }
  | { readonly type: 'merge'; readonly from: number; readonly to: number }
  | { readonly type: 'levelUp'; readonly heroId: number }
  | { readonly type: 'autoLevelUp'; readonly isOn: boolean }
  | { readonly type: 'move'; readonly from: number; readonly to: number }
  | { readonly type: 'deploy'; readonly heroId: number; readonly square: number }
  | { readonly type: 'recycle'; readonly square: number }
  | { readonly type: 'touch'; readonly gid: number }
  | { readonly type: 'playerSkill' }
  | { readonly type: 'chooseEquip'; readonly equipId: number }
  | { readonly type: 'drawEquipAgain' }
  | { readonly type: 'chooseMythicSkill'; readonly index: number }
  | { readonly type: 'mythicSkill' }
  | { readonly type: 'mythicBoss' }
  | { readonly type: 'giveUp' }
)

/** A whole battle as plain data. What robots do follows from the setup, and is not in it. */
export interface BattleRecord {
  readonly setup: BattleSetup
  /** In their order, each with the number of ticks that came before it. */
  readonly actions: readonly { readonly tick: number; readonly action: PlayerAction }[]
  readonly ticks: number
}
