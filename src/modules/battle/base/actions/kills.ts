import { setting } from '@/modules/utils/setting'
import { CAMPS } from '../kinds'
import { extras } from '../seams/extras'
import { hud } from '../seams/hud'
import { showOnBadge } from '../showOnBadge'
import { EffectType } from '../skilleffect/effectTypes'
import { effects } from '../tower/asking'
import { restoreVOTower } from '../tower/building'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import { reportKill } from './reportKill'

/** A tower with this effect may make a kill count twice; its attribute is the chance in percent. */
const SECOND_KILL = { type: EffectType.doubleKill, chance: 6 } as const
/** The attribute up to which the boxer counts. */
const BOXING_LIMIT = 5
const NO_LIMIT = -1

/** The settings that name the heroes whose badge shows the kills as they are. */
const COUNTERS = [
  'recordKillValueHeroId',
  'recordKillValueHeroIdAnubis',
  'recordKillValueHeroIdTangMonk',
] as const

interface Dead {
  readonly gid: number
  /** On whose path it was. */
  readonly camp: number
  readonly type: number
}

/** All that counts the dead hears of a monster's death. `pay` gives its energy. */
export function countDeath({ gid, camp, type }: Dead, pay: () => void): void {
  pay()
  recordKillValue(camp)
  reportKill(camp, type, gid)
  VOPveControl.getInstance().getPlayerInfoByCamp(camp).artilleryExp.addArtilleryExpByMonsterType(type)
  extras.feedDuelSpirit(type)
}

/** Counts a kill, or grants a camp so many. Nothing is counted unless a hero fights who grows by kills. */
export function recordKillValue(camp: number, granted = 0): void {
  const battle = VOPveControl.getInstance()
  if (!battle.isRecordKillValue()) return
  if (granted) addKills([camp], granted)
  else countKill(battle.isBattleMod() ? [camp] : CAMPS)
  hud.setSpUI()
  for (const one of CAMPS) showKills(battle.getPlayerInfoByCamp(one))
}

/** Partners share the count, and the heroes that live by it. */
const carrierOf = (type: number, camp: number): VOTower | undefined =>
  (VOPveControl.getInstance().isBattleMod()
    ? effects().getBoTowerFormSkillType(type, camp)
    : effects().getBoTowerFormSkillTypeAll(type)
  )?.voRole

function countKill(camps: readonly number[]): void {
  const lucky = carrierOf(SECOND_KILL.type, camps[0])
  const isTwice =
    lucky?.randomSeed &&
    lucky.randomSeed.randomMinMaxInt(1, 100) <= lucky.getCurrentAttributeByType(SECOND_KILL.chance)
  addKills(camps, isTwice ? 2 : 1)
}

/** One by one, since heroes who grow at every so many kills would miss a number that is skipped. */
function addKills(camps: readonly number[], count: number): void {
  const growing = carrierOf(EffectType.extraByKills, camps[0])
  // What both partners are granted comes to each camp in turn, and grows her once.
  const isHers = growing && camps.includes(growing.campId)
  for (let added = 0; added < count; added++) {
    for (const camp of camps) VOPveControl.getInstance().getPlayerInfoByCamp(camp).killValue++
    if (isHers) effects().checkByVORole(growing, growing, EffectType.extraByKills, false)
  }
}

function showKills(player: VOBattlePlayer): void {
  for (const name of COUNTERS) showOnBadge(player.camp, setting(name), player.killValue)
  if (!player.getIsHavaBoxing()) return
  const boxer = setting('recordKillValueHeroIdBoxing')
  const count = player.killValue + player.mixModalNum
  player.boxingMaxKillValue ||= boxingLimit(player, boxer)
  const limit = player.boxingMaxKillValue
  showOnBadge(player.camp, boxer, limit === NO_LIMIT ? count : Math.min(count, limit))
}

/** Read from a tower that never stands. Making one takes an id, so it happens here and not in the display. */
function boxingLimit(player: VOBattlePlayer, heroID: number): number {
  const levelUpLevel = player.getBattleHeroByID(heroID)?.level ?? 1
  const tower = restoreVOTower({
    heroID,
    roleIdentity: player.homeaway,
    posIndex: 1,
    levelUpLevel,
    mixLevel: 1,
  })
  return tower?.getCurrentAttributeByType(BOXING_LIMIT) || NO_LIMIT
}
