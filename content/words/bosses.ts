import { gearBuffs } from '../gear/buffs'
import { BossSkill } from '../monsters'
import type { Numbers } from '../numbers'
import { rowIn } from '../rows'
import { effects } from '../tables/battle/bossEffects'
import { bossBuffs } from '../tables/battle/monsters'

const secondsOf = (buff: number): number => rowIn(bossBuffs, buff).workTime!.paramAbs! / 1000
const [firstFury, lastFury] = rowIn(effects, BossSkill.stubborn).structIntVec!

export default {
  curseSeconds: secondsOf(BossSkill.curse),
  stoneSeconds: secondsOf(BossSkill.stoneSkin),
  fearSeconds: secondsOf(BossSkill.frighten),
  fearDamage: rowIn(bossBuffs, BossSkill.frighten).propertySourceMonster!.paramAbs,
  doomSeconds: rowIn(effects, BossSkill.doom).p2! / 1000,
  firstFury,
  lastFury,
  healed: rowIn(effects, BossSkill.mend).p4! * 100,
  defySeconds: secondsOf(BossSkill.defy),
  lockSeconds: gearBuffs.locked.workTime.paramAbs / 1000,
  shackleSeconds: secondsOf(BossSkill.shackle),
} satisfies Numbers
