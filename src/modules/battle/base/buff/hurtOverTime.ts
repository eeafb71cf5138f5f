/*
 * Deals damage over time to a monster that is still alive: shows the number, credits the tower if
 * there is one, then lowers the hit points.
 */
import { HitStyle } from '../damage/steps'
import type { BOMonster } from '../monster/BOMonster'
import { show } from '../seams/show'
import type { VOTower } from '../vos/VOTower'

/** Whole points and at least one, past all reductions. */
export function hurtOverTime(monster: BOMonster, amount: number, camp: number, tower?: VOTower): void {
  const record = monster.voRole
  if (monster.isRemove || record.hp <= 0) return
  // 3.7 deals 3; 0.4 deals 1.
  const damage = Math.max(Math.floor(amount), 1)
  show.addHurtNumber(record, damage, HitStyle.overTime)
  tower?.addDamage(damage)
  record.reduceHp(damage, camp, tower)
}
