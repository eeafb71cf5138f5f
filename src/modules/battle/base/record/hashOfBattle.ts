import { PveDuelMatchLevelControl } from '../../battle_duel/PveDuelMatchLevelControl'
import { BattleLoop } from '../BattleLoop'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PveBulletControl } from '../bullet/PveBulletControl'
import { chance } from '../chance'
import { PveEnergyControl } from '../energy/PveEnergyControl'
import type { IBOPveRole } from '../IBOPveRole'
import { CAMPS } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { PveWaveControl } from '../PveWaveControl'
import { PveRollerControl, PveTrapControl } from '../pathunit/controls'
import { PvePlayerSkillControl } from '../playerskill/PvePlayerSkillControl'
import { PveStateControl } from '../state/PveStateControl'
import { PveTowerControl } from '../tower/PveTowerControl'
import { PveTrainerControl } from '../trainer/PveTrainerControl'
import { VOPveControl } from '../vos/VOPveControl'

/** The battle as it stands, in numbers: a line for each thing in it. Where two hashes differ, compare these. */
export function stateOfBattle(): number[][] {
  const waves = PveWaveControl.getInstance()
  const state = PveStateControl.getInstance()
  return [
    [BattleLoop.getInstance().ticks, chance.state, state.getState(), state.monsterPhase.timeLeft],
    [waves.getWave(), waves.m_timelineIndex, waves.m_timePassed, waves.getCurrentBattleBossID()],
    [PveEnergyControl.getInstance().getEnergy()],
    ...CAMPS.flatMap(player),
    ...towers(),
    ...monsters(),
    ...brought(),
    ...duelSpirit(),
    ...PveBulletControl.getInstance().bullets.map(bullet => [...unit(bullet), bullet.voRole.csvSkillData.id]),
    ...PveBuffControl.getInstance().all.map(buff => [
      buff.gid,
      buff.buffId,
      buff.target.voRole.gid,
      buff.lifetime,
    ]),
  ]
}

/** Eight hexadecimal digits that follow from every bit of `stateOfBattle`. */
export function hashOfBattle(): string {
  const bits = new DataView(new ArrayBuffer(8))
  let hash = 0x811c9dc5
  for (const line of stateOfBattle()) {
    for (const value of [line.length, ...line]) {
      // Engines differ in the bits of what is not a number.
      bits.setFloat64(0, Number.isNaN(value) ? Number.MIN_VALUE : value + 0)
      for (let i = 0; i < 8; i++) hash = Math.imul(hash ^ bits.getUint8(i), 0x01000193)
    }
  }
  return (hash >>> 0).toString(16).padStart(8, '0')
}

const unit = ({ voRole, stateType }: IBOPveRole): number[] => [
  voRole.gid,
  voRole.campId,
  stateType,
  voRole.x,
  voRole.y,
  voRole.randomSeed?.r ?? 0,
  voRole.hurtTarget?.gid ?? 0,
]

function player(camp: number): number[][] {
  const record = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const { monkeyKingSeed, guanYuSeed, meteorSeed, yinYangSeed, magicPillSeed, artilleryExp } = record
  return [
    // Lives, energy, and whatever effects count.
    Object.values(record).filter(value => typeof value === 'number'),
    [monkeyKingSeed.r, guanYuSeed.r, meteorSeed.r, yinYangSeed.r, magicPillSeed.r, artilleryExp.getCueExp()],
    ...record.m_heroList.map(hero => [
      hero.heroID,
      hero.level,
      hero.damageTotal,
      ...hero.m_voSkillActive.map(skill => skill.getSkillCurrentCDValue()),
    ]),
  ]
}

const towers = (): number[][] =>
  PveTowerControl.getInstance()
    .getTowerDic()
    .list.map(tower => {
      const { m_voItemHero, m_voTowerPosition, mixData, levelUpData, m_damage, m_attack_num } = tower.voRole
      const clocks = tower.getskillRefresher().map(clock => clock.getSkillCurrentCDValue())
      const what = [m_voItemHero.id, m_voTowerPosition.index, mixData.level, levelUpData.level]
      return [...unit(tower), ...what, m_damage, m_attack_num, ...clocks]
    })

function monsters(): number[][] {
  const control = PveMonsterControl.getInstance()
  const queues = [control.summonMonsterQueue_home, control.summonMonsterQueue_away]
  return [
    ...queues.map(({ interval, waiting }) => [interval, ...waiting.map(summon => summon.hp)]),
    ...control.getBOMonstersDic().list.map(monster => {
      const { csvMonsterData, hp, shield, sp, curMoveDistance } = monster.voRole
      return [...unit(monster), csvMonsterData.id, hp, shield, sp, curMoveDistance]
    }),
  ]
}

function brought(): number[][] {
  const skills = CAMPS.flatMap(camp => PvePlayerSkillControl.getInstance().getBOPlayerSkillByCamp(camp) ?? [])
  return [
    ...PveTrapControl.getInstance().list.map(trap => [...unit(trap), trap.voRole.lifeTime]),
    ...PveRollerControl.getInstance().list.map(roller => [...unit(roller), ...roller.voRole.monsterIdVec]),
    ...skills.map(skill => [
      ...unit(skill),
      skill.voRole.cdValue,
      skill.voRole.useNum,
      skill.voRole.useNumMax,
    ]),
    ...PveTrainerControl.getInstance()
      .getTrainerDic()
      .map(trainer => [
        ...unit(trainer),
        ...trainer.getSkillRefresher().flatMap(clock => [clock.getSkillCurrentCDValue(), clock.times]),
      ]),
  ]
}

function duelSpirit(): number[][] {
  const { curLevel, curExp } = PveDuelMatchLevelControl.getInstance()
  return VOPveControl.getInstance().isDuelMatchMod() ? [[curLevel, curExp]] : []
}
