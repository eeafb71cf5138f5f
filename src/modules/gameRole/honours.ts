import { serverSeconds } from '@/common/time/serverClock'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { UI_ItemRoleHonour } from '@/guicode/viewuicode/game_role'
import { AlertButtons, AlertControl, TITLE_PICTURE } from '@/modules/alert/panel_normal_alert/AlertControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { openCooperation } from '@/modules/gameMatch/cooperation/coopWays'
import { hint } from '@/modules/hint/hint'
import { secondsLeftOf } from '@/modules/item_datas/countdowns'
import { BagKind, ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_Role_Abstract } from '@/modules/protocol/records'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { game } from '@/modules/utils/game'
import { ItemEffectTableDataUtils, ItemTableDataUtils } from '@/modules/utils/items'
import { setting, settingText } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import { ItemTableData } from '@/staticdata/items'
import { CountryProvinceTableData } from '@/staticdata/player'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { HashMap } from '@/utils/HashMap'
import { type HeroMedals, VoHonourPrivilegeControl } from './vos/VoHonourPrivilegeControl'

/** One cell of a profile's grid of honours and privileges. */
export interface VoHonourPrivilege {
  readonly name: string
  readonly icon: string
  readonly text?: string | number
  /** 1 among the best ten, 2 among the best hundred. */
  readonly grade?: number
  /** It is not held. */
  readonly isPale?: boolean
  tap?(): void
}

const COLUMNS = 5
const LEAST_CELLS = 10
const TOUTIAO = 5

const iconOf = (id: number): string => ItemTableData.getData(id)?.icon_small ?? ''
const gradeOf = (rank: number): number => (rank < 1 || rank > 100 ? 0 : rank <= 10 ? 1 : 2)
const legendMarkId = (): number => setting('item_id_legendary_mark')

export function ownHonours(): VoHonourPrivilege[] {
  const me = MeControl.getInstance()
  const bestWave = me.getFightData(FightType.cooperation)?.maxRound ?? -1
  const hasComeFar = bestWave >= setting('cooperation_vip_limit_maxround')
  const maySpeedUp = hasComeFar && (!!me.voRole.coopRecharge || game.mayRecharge())
  return [
    ownMarks(),
    ...cityRanks(me.voRole.strId),
    ...medals(VoHonourPrivilegeControl.getInstance().kingLeagueHeroMedal),
    doubleMedal(),
    chestQueue(),
    ...(maySpeedUp ? [{ ...speedUp, isPale: !me.voRole.coopRecharge, tap: () => openCooperation() }] : []),
  ]
}

export function honoursOf(player: PTCL_T_Role_Abstract): VoHonourPrivilege[] {
  const latest: HeroMedals = new HashMap()
  for (const { heroMedal } of player.kingsLeague.values)
    for (const [at, id] of heroMedal.keys.entries()) latest.putObj(id, heroMedal.values[at])
  return [
    legendMark(player.legendarymark),
    ...cityRanks(player.showID),
    ...medals(latest),
    ...(player.cooperationvip ? [speedUp] : []),
  ]
}

/** Empty cells fill the grid up to whole lines. */
export function showHonours(list: UIList<UI_ItemRoleHonour>, honours: readonly VoHonourPrivilege[]): void {
  const length = Math.max(LEAST_CELLS, Math.ceil(honours.length / COLUMNS) * COLUMNS)
  const cells = Array.from({ length }, (_, at): VoHonourPrivilege | undefined => honours[at])
  list.fill(cells, (cell, honour) => {
    cell.name = `honour_${honour?.name ?? 'none'}`
    showHonour(cell, honour)
  })
}

export function showHonour(cell: UI_ItemRoleHonour, honour: VoHonourPrivilege | undefined): void {
  cell.c_state.page = !honour ? 'empty' : honour.isPale ? 'lacking' : 'held'
  cell.c_grade.selectedIndex = honour?.grade ?? 0
  cell.icon = honour?.icon ?? ''
  cell.title = honour?.text ?? ''
  cell.setClick(cell, () => honour?.tap?.())
}

export function ownMarks(): VoHonourPrivilege {
  const count = VOItemControl.getInstance().getCountByStaticId(legendMarkId())
  return { ...legendMark(count), tap: () => tellOfMarks(count) }
}

const legendMark = (count: number) => ({
  name: 'legend',
  icon: iconOf(legendMarkId()),
  text: count,
  isPale: !count,
})

const speedUp = { name: 'speed', icon: 'ui/icon/honour/speed.png' }

const place = (name: string, icon: string, rank: number) => ({
  name,
  icon,
  text: `#${rank}`,
  grade: gradeOf(rank),
})

function cityRanks(showID: string): VoHonourPrivilege[] {
  const ranks = VoHonourPrivilegeControl.getInstance().ranksOf(showID)
  if (!ranks || (browser.miniGameType() === TOUTIAO && PageGlobals.getTTAuditSwitch())) return []
  const { countryRank, provinceRank, provinceID } = ranks
  const province = all(CountryProvinceTableData).find(row => row.provinceID === provinceID)
  const country = {
    ...place('country', 'ui/icon/honour/country.png', countryRank),
    tap: () => hint('role_honour_country', countryRank),
  }
  return [
    ...(countryRank ? [country] : []),
    ...(provinceRank && province ? [ofProvince(province, provinceRank)] : []),
  ]
}

const ofProvince = ({ province, provinceicon }: CountryProvinceTableData, rank: number) => ({
  ...place('province', provinceicon, rank),
  tap: () => hint('role_honour_province', word(province), rank),
})

const medals = ({ keys, values }: HeroMedals): VoHonourPrivilege[] =>
  keys.map((id, at) => place('medal', iconOf(id), values[at].rank))

/** The pale picture of a card that is not held. A tap tells what one would bring. */
const lacking = (card: number, effect: 'txt_double_medal_time1' | 'txt_auto_queue_content') => ({
  icon: iconOf(card),
  isPale: true,
  tap: () => hint('panel_named', ItemTableDataUtils.getName(card), word(effect)),
})

export function doubleMedal(): VoHonourPrivilege {
  const card = VOItemControl.getInstance()
    .getItemsByBagType(BagKind.timed)
    .findLast(item => ItemEffectTableDataUtils.getCourageDemalMul(item) > 0)
  if (!card) return { name: 'double', ...lacking(ItemId.doubleMedalCard, 'txt_double_medal_time1') }
  const tap = (): void => {
    tellOfTime(
      word('txt_double_medal_time1'),
      secondsLeftOf(card),
      word('txt_double_medal_time', ''),
      settingText('viewalert_31'),
    )
  }
  return {
    name: 'double',
    icon: card.getIcon(),
    text: `x${ItemEffectTableDataUtils.getCourageDemalMul(card)}`,
    tap,
  }
}

export function chestQueue(): VoHonourPrivilege {
  const look = { name: 'queue', icon: iconOf(ItemId.autoQueueCard) }
  if (MeControl.getInstance().voRole.lifeTimeCard)
    return { ...look, tap: () => hint('mall_in_lifetime_card') }
  const box = VoThemeBoxControl.getInstance()
  const state = box.openBoxQueueState() as 0 | 1 | 2 | 3
  if (!state) return { ...look, ...lacking(ItemId.autoQueueCard, 'txt_auto_queue_content') }
  const tap = (): void =>
    tellOfTime(
      word('txt_auto_queue_content'),
      box.getAutoQueueLeftTime(),
      word('use_item_time'),
      settingText(`viewalert_34_${state}`),
    )
  return { ...look, tap }
}

function tellOfMarks(count: number): void {
  AlertControl.getInstance().show({
    content: word('txt_king_signet', count),
    btnType: AlertButtons.confirm,
    showClose: true,
    loaderType: TITLE_PICTURE,
    titleUrl: settingText('viewalert_30'),
  })
}

function tellOfTime(content: string, secondsLeft: number, timeLabel: string, titleUrl: string): void {
  AlertControl.getInstance().show({
    content,
    btnType: AlertButtons.confirm,
    endTime: serverSeconds() + secondsLeft,
    timeLabel,
    loaderType: TITLE_PICTURE,
    titleUrl,
  })
}
