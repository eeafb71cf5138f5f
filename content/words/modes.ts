import { SceneBuff } from '../events/arenas'
import { equipment } from '../gear/equipment'
import type { Numbers } from '../numbers'
import { rowIn } from '../rows'
import { settings } from '../settings'
import { featuredHeroes, ruleEffects, ruleSkills, sceneBuffs } from '../tables/arenas'
import { buffs, coopEvents } from '../tables/partnerModes'

const [fever, riches] = ruleEffects.rows
const [strike] = fever.structIntVec_ext!

export default {
  energy: rowIn(sceneBuffs, SceneBuff.energy).p1,
  bounty: rowIn(sceneBuffs, SceneBuff.bounty).p2! * 100 - 100,
  riches: riches.p1,
  mostDamage: riches.p2,
  attack: rowIn(sceneBuffs, SceneBuff.attack).attributeVec![0].paramAbs,
  relicLevel: featuredHeroes.rows[0].itemLevel,
  merges: fever.p1,
  feverSeconds: rowIn(ruleSkills, strike).cdTime!.paramAbs! / 1000,
  paidCoops: coopEvents.rows[0].prizenum,
  coopAttack: buffs.rows[0].attributeVec![0].paramAbs,
  icicleSeconds: equipment.icicle.skill.cdTime.paramAbs / 1000,
  lives: settings.fight_huntingmatch_player_max_blood.value,
} satisfies Numbers
