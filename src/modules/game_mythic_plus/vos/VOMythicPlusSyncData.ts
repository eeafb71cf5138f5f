import { serverSeconds } from '@/common/time/serverClock'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { PTCL_S_Role_MysticRealmSync } from '@/modules/protocol/role'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { type MysticRealmFightTableData, MysticRealmSeasonTableData } from '@/staticdata/pve'
import { onDay } from '@/utils/localDay'
import { KEY_TEAM_SIZE, TreasureState } from '../mythicRules'

/** What the server has told of mythic plus, and what follows from it. */
export class VOMythicPlusSyncData extends PTCL_S_Role_MysticRealmSync {
  /** A structure's constructor makes a plain object, so the message is given these methods afterwards. */
  static of(told: PTCL_S_Role_MysticRealmSync): VOMythicPlusSyncData {
    return Object.setPrototypeOf({ ...told }, VOMythicPlusSyncData.prototype)
  }

  /** Five hero ids for each key, in the order of the keys; 0 in an empty slot. */
  get heroVecInt(): number[] {
    return MythicPlusUtils.getKeyArray().flatMap(({ id }) => this.getBattleArray(id))
  }

  get seasonTableData(): MysticRealmSeasonTableData | undefined {
    return MysticRealmSeasonTableData.getData(this.seasonID)
  }

  /** Of the player's key at its level. */
  get fightRow(): MysticRealmFightTableData | undefined {
    return MythicPlusUtils.getKeyInfoByLevel(this.currKey, this.keyLevel)
  }

  /** From then on the season has no more runs, in UTC seconds. The server says so only when it is asked. */
  get restsAt(): number {
    return onDay((this.endTime - 1) * 1000, 0, this.seasonTableData?.fightEndTime ?? 24) / 1000
  }

  get isResting(): boolean {
    return !this.stage || serverSeconds() >= this.restsAt
  }

  /** Last week's that wait to be claimed. */
  get dueTreasures(): Drop[] {
    const week = this.lastWeekData
    return [
      ...(week.maxReceived === TreasureState.claimable ? week.maxPrize : []),
      ...(week.minReceived === TreasureState.claimable ? week.minPrize : []),
    ]
  }

  /** Of the mode's card, for whoever owns it. */
  get dueCardPrizes(): Drop[] {
    const { lifeCardDailyPrize = [], lifeCardWeeklyPrize = [] } = this.seasonTableData ?? {}
    if (!this.lifeCard) return []
    return [
      ...(this.dailyLifeCardReceived ? [] : lifeCardDailyPrize),
      ...(this.weeklyLifeCardReceived ? [] : lifeCardWeeklyPrize),
    ]
  }

  get isRuneChange(): boolean {
    return this.teamArray.values.some(({ runeChg }) => runeChg)
  }

  getBattleArray(key: number): number[] {
    const heroes = this.teamArray.getObj(key)?.heros
    return Array.from({ length: KEY_TEAM_SIZE }, (_, at) => heroes?.getObj(at + 1)?.heroID ?? 0)
  }

  isLocked(key: number): boolean {
    return !!this.teamArray.getObj(key)?.locked
  }
}
