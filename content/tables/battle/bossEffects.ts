import { SoundId } from '../../../src/common/sound/SoundId'
import { EffectType } from '../../../src/modules/battle/base/skilleffect/effectTypes'
import { CSVSkillEffectTableData, CSVSkillTableData } from '../../../src/staticdata/skills'
import { GearBuff } from '../../gear/buffs'
import { Sign } from '../../gear/entry'
import { BossSkill } from '../../monsters'
import { rows } from '../../rows'
import { bossForms } from '../../skeletons/bosses'
import { heroes } from '../../skeletons/heroes'
import { monsters } from '../../skeletons/monsters'
import { bossTimed, type Effect, type Skill } from '../../skills'

const pack = (count: number, id: number, hp: number) =>
  Array.from({ length: count }, () => ({ id, hp, sp: 10 }))

/** Whose boards a boss strikes. Absent: its own, which is the one beside its path. */
const Boards = { own: 1, other: 2, both: 3 } as const

/** Without a clock: it waits until its boss is hurt enough. */
const mending = (id: number): [Skill & { id: number }, Effect] => [
  { ...bossTimed(id, 0, 0), soundId: SoundId.mends },
  { type: EffectType.bossHeals, p3: bossForms.furiousBoar.id, p4: 0.15 },
]

const swapping = (id: number, bossCampType: number): [Skill & { id: number }, Effect] => [
  { ...bossTimed(id, 3000, 10_000), soundId: SoundId.swaps },
  { type: EffectType.bossTransforms, p2: 4, effectID: Sign.hexed, bossCampType },
]

/** Bosses that strike at the board or call for help. Each skill has one effect row, under its own id. */
const skills: [Skill & { id: number }, Effect][] = [
  [
    { ...bossTimed(BossSkill.brood, 1500, 7000), soundId: SoundId.chirp },
    { type: EffectType.bossSummons, p1: 400, structSummonVec: pack(4, monsters.bat.id, 0.02) },
  ],
  [
    { ...bossTimed(BossSkill.crew, 4000, 8000), soundId: SoundId.curse },
    {
      type: EffectType.bossSummonsAtDeath,
      p1: 200,
      p2: 45,
      structSummonVec: pack(3, monsters.ghost.id, 0.05),
      effectID: Sign.hexed,
    },
  ],
  [
    { ...bossTimed(BossSkill.doom, 3000, 12_000), soundId: SoundId.bossAlarm },
    { type: EffectType.bossDestroys, p1: 1, p2: 2000, effectID: Sign.doom },
  ],
  [
    { ...bossTimed(BossSkill.howl, 4000, 14_000), soundId: SoundId.warCry },
    { type: EffectType.bossLowersLevels, p1: 1, p2: 2, p3: 1, effectID: Sign.weakened },
  ],
  [
    { ...bossTimed(BossSkill.hex, 3000, 9000), soundId: SoundId.curse },
    { type: EffectType.bossPetrifies, p1: 2, p2: heroes.frog.id, effectID: Sign.hexed },
  ],
  [
    { ...bossTimed(BossSkill.juggle, 3000, 10_000), soundId: SoundId.swaps },
    { type: EffectType.bossShufflesLevels, p1: 2, effectID: Sign.hexed },
  ],
  [
    { id: BossSkill.stubborn },
    {
      type: EffectType.bossSkillAtHitPoints,
      structIntVec: [60, 30],
      structIntVec_ext: [BossSkill.mend, BossSkill.mendAgain],
    },
  ],
  [
    { ...bossTimed(BossSkill.jail, 2500, 8000), soundId: SoundId.shackles },
    { type: EffectType.bossLocks, p1: 1, p2: 2, p3: GearBuff.locked, bossCampType: Boards.both },
  ],
  swapping(BossSkill.swap, Boards.other),
  swapping(BossSkill.swapOwn, Boards.own),
  mending(BossSkill.mend),
  mending(BossSkill.mendAgain),
]

export const strikes = rows(
  CSVSkillTableData,
  skills.map(([skill]) => ({ ...skill, skillEffectVec: [skill.id] })),
)
export const effects = rows(
  CSVSkillEffectTableData,
  skills.map(([{ id }, effect]) => ({ id, ...effect })),
)
