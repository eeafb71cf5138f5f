import { CAMPS, Camp, SpReason } from '../kinds'
import { extras } from '../seams/extras'
import { show } from '../seams/show'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import type { VOMonster } from '../vos/VOMonster'
import { VOPveControl } from '../vos/VOPveControl'
import { PveMonsterControl } from './PveMonsterControl'

/** Markers, trophies and energy. Effects raise only what the own camp gets. */
export function rewardKill(monster: VOMonster): void {
  const effects = PveSkillEffectControl.getInstance()
  effects.checkDieMonsterAddMarkersNum(monster.campId)
  if (monster.trophy > 0) extras.addTrophies(monster, effects.checkDieMonsterAddTrophyNum(monster.trophy))
  const earners = earnersOf(monster)
  const ownEnergy = earners.includes(Camp.own) ? effects.checkDieMonsterAddSpNum(monster.sp) : monster.sp
  for (const camp of earners)
    VOPveControl.getInstance().addPlayerSP(
      camp === Camp.own ? ownEnergy : monster.sp,
      camp,
      SpReason.monsterDrop,
    )
  if (monster.isShowAddSP) show.addSpAdd(monster, ownEnergy)
  else if (
    earners.includes(Camp.own) &&
    PveMonsterControl.getInstance().isBossType(monster.csvMonsterData.type)
  )
    show.bossPays(monster, ownEnergy)
}

/** One that gets through leaves its energy all the same. */
export function rewardArrival(monster: VOMonster): void {
  for (const camp of earnersOf(monster))
    VOPveControl.getInstance().addPlayerSP(monster.sp, camp, SpReason.monsterArrived)
}

/** One that has died on the other client, and is not yet born here. */
export function rewardUnborn(camp: number, energy: number): void {
  const battle = VOPveControl.getInstance()
  for (const earner of battle.isCooperationMod() ? CAMPS : [camp])
    battle.addPlayerSP(energy, earner, SpReason.monsterDrop)
}

/** The camps that get a monster's energy: partners both do. */
function earnersOf(monster: VOMonster): readonly number[] {
  const battle = VOPveControl.getInstance()
  if (battle.isCooperationMod()) return CAMPS
  return [battle.isRoguelikeMod() ? Camp.own : monster.getSPCamp()]
}
