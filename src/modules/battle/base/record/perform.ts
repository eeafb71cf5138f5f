import { VOMythicPlusTaskControl } from '../../battle_mythic_plus/vos/VOMythicPlusTaskControl'
import { EquipOffer } from '../../battle_pve/equip/EquipOffer'
import { BattleState, NetMod } from '../kinds'
import { PveLiveItemControl } from '../liveitem/PveLiveItemControl'
import { PveMapControl } from '../map/PveMapControl'
import { PveMythicPlusSkillControl } from '../mythicPlusSkill/PveMythicPlusSkillControl'
import { takeAlong } from '../net/applyBuild'
import { PveActionControl } from '../PveActionControl'
import { PvePlayerSkillControl } from '../playerskill/PvePlayerSkillControl'
import { VOPveSceneBuffControl } from '../scene_buff/VOPveSceneBuffControl'
import { extras } from '../seams/extras'
import { outside } from '../seams/outside'
import { transport } from '../seams/transport'
import { buffRecord, sendEffects } from '../skilleffect/effectRecords'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { PveStateControl } from '../state/PveStateControl'
import { StatePVEPlayBoss } from '../state/StatePVEPlayBoss'
import { isAtHighestLevel } from '../tower/Board'
import { goOnCounting } from '../tower/counters'
import { ANY_HERO } from '../tower/drawing'
import { PveTowerControl } from '../tower/PveTowerControl'
import { PveTowerMixUtils } from '../utils/PveTowerMixUtils'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import type { VOTower } from '../vos/VOTower'
import type { PlayerAction } from './BattleRecord'

/** The effects that may take a tower which is dropped on another, in place of a merge; asked in this order. */
const DROPS = [
  EffectType.joker,
  EffectType.mergesAnyAtHighest,
  EffectType.movesAnywhere,
  EffectType.vegaSwap,
] as const
/** Towers with these effects stay on their square although they could roam. */
const ROOTED = [EffectType.gourd, EffectType.vegaSwap]

/** What a tap or a drop does to the battle. */
export function perform(action: PlayerAction): void {
  const { camp } = action
  const towerOn = (square: number) => PveTowerControl.getInstance().getVOTowerByPositionAndCamp(camp, square)
  if (action.type === 'summon') summon(camp, action.mixLevel)
  else if (action.type === 'merge') merge(towerOn(action.from), towerOn(action.to))
  else if (action.type === 'levelUp') levelUp(camp, action.heroId)
  else if (action.type === 'autoLevelUp')
    VOPveControl.getInstance().getPlayerInfoByCamp(camp).autoLevelUpChange(action.isOn)
  else if (action.type === 'move') move(towerOn(action.from), action.to)
  else if (action.type === 'deploy') deploy(camp, action.heroId, action.square)
  else if (action.type === 'recycle') PveTowerControl.getInstance().recoverTower(towerOn(action.square))
  else if (action.type === 'touch') PveLiveItemControl.getInstance().touch(action.gid)
  else if (action.type === 'playerSkill') PvePlayerSkillControl.getInstance().playPlayerAttack(camp)
  else if (action.type === 'chooseEquip') EquipOffer.getInstance().choose(action.equipId)
  else if (action.type === 'drawEquipAgain') EquipOffer.getInstance().drawAgain()
  else if (action.type === 'chooseMythicSkill')
    PveMythicPlusSkillControl.getInstance().chooseAndTell(camp, action.index)
  else if (action.type === 'mythicSkill') PveMythicPlusSkillControl.getInstance().releaseIfReady(camp)
  else if (action.type === 'mythicBoss') VOMythicPlusTaskControl.getInstance().summonBoss()
  else giveUp()
}

function summon(camp: number, mixLevel = 1): void {
  const actions = PveActionControl.getInstance()
  const row = outside.guideBuildTower(camp)
  if (row?.camp === camp) {
    actions.randomTowerGuide(camp, row.heroId, row.index, row.level, row.mixLevel)
    return
  }
  const heroId = VOPveSceneBuffControl.getInstance().checkGameStartBuildTower(ANY_HERO)
  if (actions.randomTower(camp, false, { heroId, mixLevel, isPlayerSummon: true }))
    extras.playerHasSummoned(camp)
}

function merge(source: VOTower | undefined, target: VOTower | undefined): void {
  if (!source || !target || !PveTowerMixUtils.isCanMix(source, target).isCanMix) return
  const effects = PveSkillEffectControl.getInstance()
  const isTaken = (type: (typeof DROPS)[number]) => effects.checkByVORole(source, target, type, false)
  if (!mergeAsEquals(source, target) && DROPS.some(isTaken)) return
  const camp = source.campId
  const heroId =
    outside.guideMixTower(camp)?.heroId ??
    effects.checkByVORole(source, source, EffectType.mergedHero, ANY_HERO)
  PveActionControl.getInstance().mixTower(
    camp,
    source.m_voTowerPosition.index,
    target.m_voTowerPosition.index,
    heroId,
  )
}

/** Two towers that could do the same to each other simply merge. */
function mergeAsEquals(source: VOTower, target: VOTower): boolean {
  const both = (type: number) => source.skillEffectMap.has(type) && target.skillEffectMap.has(type)
  const counterOf = (tower: VOTower) => tower.getSkillEffectDataByType(EffectType.joker)?.p4 || 0
  if (both(EffectType.joker) && counterOf(source) === counterOf(target)) return true
  if (source.mixData.heroId !== target.mixData.heroId) return false
  if (both(EffectType.mergesAnyAtHighest)) return true
  return (
    both(EffectType.movesAnywhere) &&
    source.mixData.level === target.mixData.level &&
    !isAtHighestLevel(source)
  )
}

function levelUp(camp: number, heroId: number): void {
  const hero = VOPveControl.getInstance().getVOBattleHero(camp, heroId)
  if (hero) PveActionControl.getInstance().levelupTower(camp, heroId, hero.level + 1)
}

/** Whether it is a tower that may be carried elsewhere, and the square is free. */
export const canMove = (tower: VOTower, to: number): boolean =>
  tower.skillEffectMap.has(EffectType.movesAnywhere) &&
  !ROOTED.some(type => tower.skillEffectMap.has(type)) &&
  PveMapControl.getInstance().getVOTowerPosition(to, tower.campId)?.isFree === true

function deploy(camp: number, heroId: number, index: number): void {
  const square = PveMapControl.getInstance().getVOTowerPosition(index, camp)
  if (square?.isFree) PveTowerControl.getInstance().addTower({ id: heroId }, square)
}

/** It is built anew on the other square, and keeps what it has earned and learnt. */
function move(tower: VOTower | undefined, to: number): void {
  if (!tower || !canMove(tower, to)) return
  const { campId: camp, m_voItemHero, m_voTowerPosition, levelUpData, mixData } = tower
  const handOn = takeAlong(tower)
  const actions = PveActionControl.getInstance()
  const seed = VORandomSeedControl.getInstance().getSeedIDByIndex(to)
  actions.removeTower(camp, [m_voTowerPosition.index], camp)
  const moved = actions.buildTower(camp, m_voItemHero.id, to, levelUpData.level, mixData.level, seed, camp)
  if (!moved) return
  goOnCounting(moved.voRole, tower)
  sendEffects(camp, ...handOn(moved).map(({ buffId, source }) => buffRecord([buffId], moved.voRole, source)))
}

function giveUp(): void {
  if (StatePVEPlayBoss.bossEnterIng) return
  const { netMod } = VOPveControl.getInstance()
  if (netMod === NetMod.online) {
    VOPveReportControl.getInstance().isGiveUp = true
    transport.requestFight_give_up(1)
  } else if (netMod === NetMod.robot) PveActionControl.getInstance().giveUp()
  else {
    PveStateControl.getInstance().switchState(BattleState.end)
    outside.goHome()
  }
}
