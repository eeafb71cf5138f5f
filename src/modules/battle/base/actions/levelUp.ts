import { setting } from '@/modules/utils/setting'
import { VOPveHeroWeaponControl } from '../heroweapon/VOPveHeroWeaponControl'
import { Camp } from '../kinds'
import { hud } from '../seams/hud'
import { show } from '../seams/show'
import { transport } from '../seams/transport'
import { showOnBadge } from '../showOnBadge'
import { checkChangeMonsterSpeedTower } from '../tower/heroChecks'
import { PveTowerControl } from '../tower/PveTowerControl'
import type { VOBattleHero } from '../vos/VOBattleHero'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { actsFor, isOwnOnline } from './acting'

/** Lack of energy is the one refusal without a hint: the automatic level-up waits for more. */
export function levelUp(camp: number, heroId: number, level: number): boolean {
  const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const hero = player.getBattleHeroByID(heroId)
  if (!hero || !actsFor(camp)) return false
  const refusal = refusalOf(hero, level)
  if (refusal) {
    if (camp === Camp.own) show.hint(refusal)
    player.autoLevelUpChange(false)
    return false
  }
  if (player.sp < hero.sp_cost) return false

  player.levelUp(heroId)
  raiseTowers(hero)
  if (heroId === setting('duck_up_lv_hero_id')) showOnBadge(Camp.own, heroId, 0)
  VOPveReportControl.getInstance().updateHerosLevelUp(camp, heroId, hero.level)
  hud.setSpUI()
  if (isOwnOnline(camp)) transport.requestBattle_levelupTower(heroId, hero.level)
  VOPveHeroWeaponControl.getInstance().checkSkill(hero)
  return true
}

/** While the own switch is on: up to so many level-ups, each for the cheapest hero that can have one. */
export function autoLevelup_me(count: number): void {
  const player = VOPveControl.getInstance().m_playerInfoMe
  for (let done = 0; done < count && player.autoLevelUp; done++) {
    const able = player.m_heroList.filter(hero => !refusalOf(hero, hero.level + 1))
    const [cheapest] = able.sort((a, b) => a.sp_cost - b.sp_cost)
    if (!cheapest || !levelUp(Camp.own, cheapest.heroID, cheapest.level + 1)) return
  }
}

/** Brings the hero's towers to its level. */
export function raiseTowers(hero: VOBattleHero): void {
  PveTowerControl.getInstance().levelUpTower(hero.level, hero.voItemHero, hero.camp)
  checkChangeMonsterSpeedTower(hero.camp)
  if (hero.becomes) raiseTowers(hero.becomes)
}

/** Whether the hero stands on the board, or what it has become. */
function isOnBoard({ camp, heroID, becomes }: VOBattleHero): boolean {
  const towers = PveTowerControl.getInstance()
  return (
    towers.getTowerIsOnBattleByIDAndCamp(camp, heroID) ||
    (!!becomes && towers.getTowerIsOnBattleByIDAndCamp(camp, becomes.heroID))
  )
}

/** It stands on the board, or its weapon brings it there at the next level. */
export function canGrow(hero: VOBattleHero): boolean {
  const weapons = VOPveHeroWeaponControl.getInstance()
  const next = hero.level + 1
  return (
    isOnBoard(hero) || (weapons.boolSkillLevel(hero, next) && weapons.boolSkillTypeSupportLevelUp(hero, next))
  )
}

/** The key of its words. */
function refusalOf(hero: VOBattleHero, level: number): string | undefined {
  const towers = PveTowerControl.getInstance()
  if (!towers.getTowerArrayByCamp(hero.camp).length) return 'pve_fight_levelUP_no_tower'
  if (!hero.sp_cost || Math.max(level, hero.level + 1) > hero.levelMax) return 'pve_fight_levelUP_max'
  return hero.camp !== Camp.own || canGrow(hero) ? undefined : 'pve_fight_levelUP_exist'
}
