import { TypeMatching as Show } from '@/consts/TypeMatching'
import type { WordKey } from '@/globals/words'
import { FightType } from '@/modules/battle/base/fightTypes'

export interface RoomKind {
  readonly fightType: number
  /** Without one the menu tells of the day's co-op limits. */
  readonly text?: WordKey
  /** The row of the share table and the kind of share; none for rooms that are not shared outside the game. */
  readonly share?: readonly [row: number, kind: number]
  /** If nobody joins, the server sends a helper; other rooms only close. */
  readonly isHelped?: boolean
}

const KINDS: Readonly<Record<number, RoomKind | undefined>> = {
  [Show.MATCH_TYPE_BATTLE]: { fightType: FightType.roomDuel, text: 'UI_describe_72', share: [3, 3] },
  [Show.MATCH_TYPE_COOPER]: { fightType: FightType.cooperation, share: [4, 4] },
  [Show.MATCH_TYPE_NEWYEAR_COOPERATION]: {
    fightType: FightType.cooperationActivity,
    text: 'UI_describe_714',
    share: [4, 4],
  },
  [Show.MATCH_TYPE_UNION_BOSS]: { fightType: FightType.unionBoss, share: [3, 3] },
  [Show.MATCH_TYPE_BOSS_REWARD_ORDER]: { fightType: FightType.bountyBoss, isHelped: true },
  [Show.MATCH_TYPE_HUNTING]: { fightType: FightType.huntingRace, text: 'UI_describe_713', share: [19, 19] },
  [Show.MATCH_TYPE_DUEL_MATCH]: { fightType: FightType.duelMatch, text: 'UI_describe_712' },
  [Show.MATCH_TYPE_MYTHIC_PLUS]: { fightType: FightType.mythicPlus, text: 'UI_describe_711' },
}

export const roomKind = (showType: number): RoomKind => KINDS[showType] ?? KINDS[Show.MATCH_TYPE_BATTLE]!
