import { SoundId } from '../../../src/common/sound/SoundId'
import { BuffType } from '../../../src/modules/battle/base/buff/buffTypes'
import { CSVBoneTableData } from '../../../src/staticdata/looks'
import {
  CSVRollerAvataTableData,
  CSVRollerData,
  CSVTrapAvataTableData,
  CSVTrapData,
} from '../../../src/staticdata/monsters'
import { CSVPveBuffData, CSVPveBuffGroup, CSVSkillTableData } from '../../../src/staticdata/skills'
import { Burst, Hit } from '../../films'
import { Mark, shownAs } from '../../marks'
import { Roller, Trap } from '../../pathUnits'
import { fixed, ofAttack } from '../../roster/phrases'
import { rows } from '../../rows'
import type { Skill } from '../../skills'

/** So many times its owner's attack, at once. */
const strike = (id: number, share: number, everyMs: number, animationIdBoom: number, more: Skill = {}) => ({
  id,
  skillReleaseType: 1,
  isBullet: true,
  flyDuration: 0,
  cdTime: fixed(everyMs),
  cdTimeInit: fixed(everyMs),
  skillDamage: ofAttack(share),
  animationIdBoom,
  ...more,
})
const leaving = (id: number) => ({ buffsInitHurt: [{ id, receiverType: 2, auraType: 0 }] })

export const skills = rows(CSVSkillTableData, [
  strike(Trap.thorns, 0.8, 500, Hit.claws),
  strike(Trap.mine, 2.5, 0, Burst.blast, {
    damageRange: fixed(70),
    maxDamageCount: 5,
    hitSoundId: SoundId.boom,
  }),
  strike(Trap.frost, 0.4, 2400, Hit.frost, leaving(Trap.frost)),
  strike(Trap.web, 1, 0, Hit.rings, leaving(Trap.web)),
  strike(Roller.boulder, 3, 0, Hit.chips, { hitSoundId: SoundId.thud }),
  strike(Roller.ingot, 2, 0, Hit.glitter, { hitSoundId: SoundId.clang }),
  strike(Roller.snowball, 1.5, 0, Hit.frost, leaving(Trap.frost)),
])

const harm = (id: number, type: number) => ({
  id,
  groupID: id,
  type,
  isDebuff: true,
  isSync: true,
  isRefreshOneLevel: true,
  workTime: fixed(2000),
  workCount: 1,
})

export const buffs = rows(CSVPveBuffData, [
  { ...harm(Trap.frost, BuffType.monsterSpeed), propertySourceTower: fixed(-25), propertySourceFix: true },
  harm(Trap.web, BuffType.stun),
])

export const buffGroups = rows(CSVPveBuffGroup, [
  { id: Trap.frost, maxNum: 1, animationIdVec: shownAs(Mark.chill) },
  { id: Trap.web, maxNum: 1, animationIdVec: shownAs(Mark.stun) },
])

const FIRST_TRAP_AVATAR = 1001
const USED_UP: readonly number[] = [Trap.mine, Trap.web]
/** How long the others lie. Frost comes with every monster that the lich fells. */
const LASTING: Readonly<Record<number, number>> = { [Trap.thorns]: 10_000, [Trap.frost]: 3000 }

export const traps = rows(
  CSVTrapData,
  Object.values(Trap).map((id, i) => ({
    id,
    avataID: FIRST_TRAP_AVATAR + i,
    radius: 28,
    skillIdVec: [id],
    disappear: USED_UP.includes(id),
    lifeTime: LASTING[id] ?? 20_000,
    forbiddenStart: 80,
    forbiddenEnd: 250,
    interval: 40,
  })),
)

export const trapAvatars = rows(
  CSVTrapAvataTableData,
  Object.keys(Trap).map((name, i) => ({ id: FIRST_TRAP_AVATAR + i, name })),
)

const allRollers = Object.entries(Roller)

export const rollers = rows(
  CSVRollerData,
  allRollers.map(([name, id]) => ({ id, name, avataID: id, skillIdVec: [id], radius: 20, moveSpeed: 360 })),
)

export const rollerAvatars = rows(
  CSVRollerAvataTableData,
  allRollers.map(([name, id]) => {
    const look = { directionMode: 2, left: id, right: id }
    return { id, name, animationIdIBorn: look, animationIdIdle: look }
  }),
)

export const bones = rows(
  CSVBoneTableData,
  allRollers.map(([name, id]) => ({ id, skUrl: `bone/${name}Roller.json` })),
)
