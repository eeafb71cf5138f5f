import { gearBuffs } from '../gear/buffs'
import { equipment, suits } from '../gear/equipment'
import { gems } from '../gear/gems'
import { playerSkills } from '../gear/playerSkills'
import { runes } from '../gear/runes'
import { trainers } from '../gear/trainers'
import { weapons } from '../gear/weapons'
import type { Numbers } from '../numbers'
import { Trap } from '../pathUnits'
import { rowIn } from '../rows'
import type { Effect } from '../skills'
import { squareBuffs } from '../tables/battle/gear'
import { traps } from '../tables/battle/pathUnits'

const worthOf = (buff: { propertySourceTower: { paramAbs: number } }): number =>
  Math.abs(buff.propertySourceTower.paramAbs)
const secondsOf = (buff: { workTime: { paramAbs: number } }): number => buff.workTime.paramAbs / 1000
const attackOf = ({ attr }: { attr?: { paramMult?: number } }): number => Math.round(attr!.paramMult! * 100)

const { might, fury, haste, burdened, favoured, blessed, growth, hoard, focus, echo, exposed, tallied } =
  gearBuffs
const [harvest] = playerSkills.harvest.effects
const [offered, offering] = playerSkills.offering.effects
const [envied, envy] = playerSkills.envy.effects
const [, , minerEnergy] = trainers.miner.effects
const [, star] = squareBuffs.rows
const [lamp]: readonly Effect[] = weapons.lamp.effects
const [purse] = equipment.purse.effects
const [frozen, perFrozen] = equipment.icicle.effects

export default {
  // What many entries give.
  might: worthOf(might),
  mightSeconds: secondsOf(might),
  haste: worthOf(haste),
  hasteSeconds: secondsOf(haste),
  favoured: worthOf(favoured),
  blessed: worthOf(blessed),
  growth: worthOf(growth),
  growthMost: growth.maxNum,
  exposed: worthOf(exposed),
  exposedSeconds: secondsOf(exposed),
  focus: worthOf(focus),
  lockSeconds: secondsOf(gearBuffs.locked),
  // Players' skills.
  perHero: harvest.p1,
  crowd: harvest.p2 / harvest.p1,
  crowdBonus: harvest.p3,
  mines: playerSkills.minefield.effects[0].p1,
  mineSeconds: rowIn(traps, Trap.mine).lifeTime! / 1000,
  fury: worthOf(fury),
  furySeconds: secondsOf(fury),
  offered: offered.p1,
  offeringStep: offering.p1,
  offeringMost: offering.p2,
  envied: envied.p1,
  envyStep: envy.p1,
  envyMost: envy.p2,
  stunSeconds: secondsOf(gearBuffs.stun),
  burdened: worthOf(burdened),
  gloomSeconds: secondsOf(gearBuffs.gloomy),
  musterSummons: playerSkills.muster.effects[1].p1,
  hardenedHits: gearBuffs.hardened.paramInt,
  // Trainers and weapons.
  minerEnergy: minerEnergy.p1,
  stolen: trainers.thief.effects[0].p1,
  reaped: trainers.reaper.effects[0].p1,
  starCrit: star.attributeVec![0].paramAbs,
  lampEnergy: lamp.p1,
  lampSeconds: weapons.lamp.skill.cdTimeMax / 1000,
  pearlSeconds: weapons.pearl.skill.cdTimeMax / 1000,
  // Runes and gems.
  dawnEnergy: runes.dawn.effects[0].p1,
  dawnCrit: runes.dawn.attributes[0].paramAbs,
  gemAttack: attackOf(gems.ember),
  tideAttack: attackOf(gems.tide),
  timeAttack: attackOf(gems.time),
  roseAttack: attackOf(gems.rose),
  // What heroes wear.
  drumChance: equipment.drum.effects[0].p1,
  trophyChance: equipment.trophy.effects[0].p1,
  echo: worthOf(echo),
  echoMost: echo.maxNum,
  hoard: worthOf(hoard),
  hoardStep: purse.p1,
  hoardMost: worthOf(hoard) * purse.p3,
  dazeChance: equipment.mallet.effects[0].structTower.paramAbs,
  tallyAttack: attackOf(equipment.tally),
  tallied: worthOf(tallied),
  talliedMost: tallied.maxNum,
  frozenMost: frozen.p4! * perFrozen.p2,
  coinEnergy: equipment.luckyCoin.effects[0].p2,
  medalTrophies: equipment.medal.effects[0].p2,
  crowned: worthOf(gearBuffs.crowned),
  recycled: suits.merchant.effects[0].p2,
  phoenixAttack: attackOf(suits.phoenix),
} satisfies Numbers
