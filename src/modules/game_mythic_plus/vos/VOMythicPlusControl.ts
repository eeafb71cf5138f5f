import { onDemand } from '@/common/subloading/onDemand'
import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { FightType } from '@/modules/battle/base/fightTypes'
import { hasPower, usualPowerLimit } from '@/modules/game_breaktrough/power'
import { LIFE_CARD } from '@/modules/game_breaktrough/trialRules'
import { perRole } from '@/modules/gamestate/perRole'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { VoItemHeroEquipBagControl } from '@/modules/herocultivatemain/itemheroequip/vos/VoItemHeroEquipBagControl'
import { areGemsOpen } from '@/modules/herocultivatemain/legendstone/gemWays'
import { VOItemLegendGemControl } from '@/modules/herocultivatemain/legendstone/vos/VOItemLegendGemControl'
import { VOHeroFightValueControl } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { Enum_ONOFF_ID } from '@/modules/protocol/data/enum/role'
import { type PTCL_S_Role_MysticRealmSync, SendRole } from '@/modules/protocol/role'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { setting, settingText } from '@/modules/utils/setting'
import { MonthCardPrivilegeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { firstPassPrize } from '../gatepass/passPrizes'
import { VOMythicPlusSyncData } from './VOMythicPlusSyncData'

const withMain = onDemand(() => import('../MythicPlusMainControl'))
const bag = VOItemControl.getInstance

/** What a room asks of those who join it. */
export type RoomWish = Readonly<Record<'pos' | 'power' | 'key' | 'level', number>>

/** Mythic plus: the player's key, teams and prizes, and whether they may play. */
export class VOMythicPlusControl extends Dispatcher<
  'MYTHIC_CHANGE' | 'TEAMS_SAVED' | 'GEM_SAVED' | 'KEY_CHANGED'
> {
  static readonly getInstance = single(() => new VOMythicPlusControl())

  readonly role = perRole(() => ({
    data: undefined as VOMythicPlusSyncData | undefined,
    /** The key before a run or a change, until the player has seen what has become of it. */
    cacheKeyInfo: undefined as { readonly key: number; readonly level: number } | undefined,
    /** Of the player's own room, while it is open. */
    room: undefined as RoomWish | undefined,
    /** Home leads back into the mode. */
    isAutoOpen: false,
  }))

  get mythicPlusData(): VOMythicPlusSyncData | undefined {
    return this.role.data
  }

  /** Only for whoever owns the mode's card. */
  get privileges(): MonthCardPrivilegeTableData | undefined {
    return this.role.data?.lifeCard ? MonthCardPrivilegeTableData.getData(LIFE_CARD) : undefined
  }

  get powerLimit(): number {
    return usualPowerLimit() + (this.privileges?.mysticRealmPowerUpLimit ?? 0)
  }

  get hasPassPrize(): boolean {
    return !!this.role.data && firstPassPrize(this.role.data) >= 0
  }

  receiveSync(told: PTCL_S_Role_MysticRealmSync): void {
    this.role.data = VOMythicPlusSyncData.of(told)
    this.event('MYTHIC_CHANGE')
  }

  requestSyncMythicPlusData(): void {
    SendRole.__cs__p_role_mysticrealmsync({})
  }

  setKeyInfo(key: number, level: number): void {
    this.role.cacheKeyInfo = { key, level }
  }

  /** With `key`, the team of that key is opened over the main panel. */
  open(key = 0): void {
    withMain(({ MythicPlusMainControl }) => MythicPlusMainControl.getInstance().openScene(key))
  }

  /** As the server has it, or with other heroes. */
  teamOf(key: number, heroIds = this.role.data?.getBattleArray(key) ?? []): Team {
    const fightType = FightType.mythicPlus
    const gem = this.role.data?.teamArray.getObj(key)?.gems.getObj(0)
    return {
      fightType,
      heroes: heroIds.flatMap(id => (bag().getItemByStaticId(id) as VOItemHero | undefined) ?? []),
      gem: gem && bag().getItemByStaticId(gem.gemID),
      arrayID: BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(fightType, key)?.arrayID ?? 0,
    }
  }

  /** The player has a gem that no key's team wears. */
  get hasFreeGem(): boolean {
    const worn = MythicPlusUtils.getKeyArray().map(({ id }) => this.teamOf(id).gem?.id)
    return (
      areGemsOpen() &&
      VOItemLegendGemControl.getInstance().allCanEquipGems.some(({ id }) => !worn.includes(id))
    )
  }

  getFightValue(key: number): number {
    return this.role.data
      ? VOHeroFightValueControl.getInstance().getTeamFightValue(this.teamOf(key)).total
      : 0
  }

  getCurrentKeyTeamUp(): boolean {
    const { data } = this.role
    return !!data?.getBattleArray(data.currKey).every(Boolean)
  }

  /** Whether a run with this key would lock a team that can still be changed. Without a key: with any of them. */
  wouldLockTeam(key = 0): boolean {
    const { data } = this.role
    return MythicPlusUtils.getKeyArray().some(
      ({ id }) => (!key || id === key) && !data?.isLocked(id) && data?.getBattleArray(id).every(Boolean),
    )
  }

  checkCanEnter(showHints = false): boolean {
    const functions = NewOpenFunctionControl.getInstance()
    const refuse = (why: WordKey, ...values: number[]): false => {
      if (showHints) hint(why, ...values)
      return false
    }
    if (
      !functions[showHints ? 'checkIsOpenAndShowMsg' : 'checkIsOpenBuildingOpenState'](FunctionId.mythicPlus)
    )
      return false
    const needed = setting('mystic_realm_function_need_hero_count')
    if (bag().getHerosArmedGeneral().length < needed) return refuse('mythic_plus_open_condition_hero', needed)
    if (!MeControl.getInstance().gmOnOffMap.getObj(Enum_ONOFF_ID.ONOFF_ID_MYSTIC_REALM))
      return refuse('大秘境入口已关闭')
    return !!this.role.data?.seasonID || refuse('refusal_closed')
  }

  hasStamina(showHints = true): boolean {
    return hasPower(this.role.data?.seasonTableData?.fightCost[0], showHints)
  }

  /** Whether a match with this key can begin. If its team lacks a hero, the page on which that is chosen opens. */
  checkCanMatch(key: number, level: number, fightValue = 0, showHints = false): boolean {
    const { data } = this.role
    const refuse = (why: WordKey, ...values: number[]): false => {
      if (showHints) hint(why, ...values)
      return false
    }
    if (!data || !MythicPlusUtils.getKeyInfoByLevel(key, level)) return refuse('room_bad_invitation')
    if (data.isResting) return refuse('mythic_plus_resting')
    if (data.getBattleArray(key).includes(0)) {
      this.open(key)
      return refuse('mythic_plus_battle_array_condition_heros')
    }
    if (!this.hasStamina(showHints)) return false
    if (fightValue > this.getFightValue(key))
      return refuse('mythic_plus_battle_array_power_not_enough', fightValue)
    const { usedRoom, room } = VoItemHeroEquipBagControl.getInstance()
    return usedRoom < room || refuse('hero_equip_max_num')
  }
}

/** The fight values that a key's host can ask of a partner. */
export const demands = (): number[] => settingText('mythic_plus_fight_value').split(',').map(Number)

/** A key's name and pictures at a level. */
export function lookOfKey(key: number, level: number) {
  const row = MythicPlusUtils.getKeyTableData(key)
  const name = row?.name[level - 1]
  return {
    name: name ? word(name) : '',
    icon: row?.icon[level - 1] ?? '',
    ground: row?.icon_bg[level - 1] ?? '',
  }
}
