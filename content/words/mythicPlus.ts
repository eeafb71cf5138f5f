import { gearBuffs } from '../gear/buffs'
import { MythicBuff, weekBuffs } from '../mythicPlus'
import type { Numbers } from '../numbers'
import { rowIn } from '../rows'
import { settings } from '../settings'
import { buffs, fights, season } from '../tables/mythicPlus'

const [{ task, timeNeed2 }] = fights.rows
const [monsters, elites, bosses] = task!.map(({ num }) => num)
const [attack, speed, critRate] = weekBuffs.map(({ attribute }) => Math.abs(attribute.paramAbs))
const stampede = rowIn(buffs, MythicBuff.stampede)

export default {
  monsters,
  elites,
  bosses,
  attack,
  speed,
  critRate,
  chillSeconds: gearBuffs.chill.workTime.paramAbs / 1000,
  stampede: stampede.propertySourceTower!.paramAbs,
  hardening: -rowIn(buffs, MythicBuff.hardened).propertySourceTower!.paramAbs!,
  skillSeconds: stampede.workTime!.paramAbs! / 1000,
  quick: `${Math.floor(timeNeed2! / 60)}:${String(timeNeed2! % 60).padStart(2, '0')}`,
  minutes: settings.mythic_plus_time.value / 60,
  firstLevel: season.rows[0].keyInitLevel,
  lostSeconds: settings.mythic_plus_monster_time.value,
  stamina: season.rows[0].fightCost![0].dropNum,
} satisfies Numbers
