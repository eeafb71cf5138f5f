import { SoundId } from '../../src/common/sound/SoundId'
import {
  ItemHeroSkillGroupTableData,
  ItemHeroSkillLevelUpTableData,
  ItemHeroSkillUnlockTableData,
} from '../../src/staticdata/heroes'
import { CSVSkillTableData } from '../../src/staticdata/skills'
import { Burst } from '../films'
import { allHeroes } from '../heroes'
import { superSkillIcon, superSkills, superSteps } from '../heroGrowth'
import { gold } from '../prizes'
import { around, fixed, ofAttack } from '../roster/phrases'
import { rows } from '../rows'

// Every super-awakened hero chooses one of the same three skills, and levels each with its own cards.

const GROUP = 1
const CARDS = [200, 400, 600, 800, 0]
const GOLD_PER_CARD = 25

/** Robots of equal skill win half of their battles with each of the three against another. */
const strikes = {
  meteor: { animationIdBoom: Burst.blast, hitSoundId: SoundId.boom, ...around(90, 2) },
  nova: { animationIdBoom: Burst.explosion, ...around(90, 8) },
  thunder: { animationIdBoom: Burst.lightning, hitSoundId: SoundId.zap, ...around(90, 2) },
}

const battleSkillOf = (kind: number, level: number): number => 818000 + 10 * kind + level

export const battleSkills = rows(
  CSVSkillTableData,
  superSkills.flatMap(({ name, seconds, percent }, kind) =>
    CARDS.map((_, gained) => ({
      id: battleSkillOf(kind, gained + 1),
      skillType: 1,
      attackType: 1,
      skillReleaseType: 1,
      isBullet: true,
      isWaitMonster: true,
      // Only whether there is a monster: it strikes where its hero last aimed.
      typeFindEnemy: 1,
      typeSkillMove: 2,
      targetType: 3,
      cdTime: fixed(1000 * seconds),
      cdTimeMax: 1000,
      skillDamage: ofAttack((percent * (gained + 2)) / 100),
      ...strikes[name],
    })),
  ),
)

const skills = allHeroes.flatMap(hero =>
  superSkills.map(({ name }, kind) => ({ hero, name, kind, id: hero.id * 10 + kind })),
)

export const groups = rows(
  ItemHeroSkillGroupTableData,
  skills.map(({ id }) => ({ heroskillID: id, skillGroupID: GROUP })),
)

export const unlocks = rows(
  ItemHeroSkillUnlockTableData,
  allHeroes.flatMap(hero => {
    const [opening, levelling] = superSteps
    const skill = skills.filter(one => one.hero === hero).map(({ id }) => ({ skillID: id, skillLevel: 1 }))
    return [
      { heroID: hero.id, heroLevel: opening.heroLevel, skill },
      { heroID: hero.id, heroLevel: levelling.heroLevel },
    ]
  }),
)

export const levels = rows(
  ItemHeroSkillLevelUpTableData,
  skills.flatMap(({ hero, name, kind, id }) =>
    CARDS.map((cards, gained) => ({
      heroskillID: id,
      skillLevel: gained + 1,
      condHeroLevel: superSteps[1].heroLevel,
      heroCard: cards ? hero.id : 0,
      needCount: Math.ceil(cards / hero.quality),
      cost: cards ? [gold(cards * GOLD_PER_CARD)] : [],
      battleSkill: battleSkillOf(kind, gained + 1),
      skillInfo: `super_skill_info_${name}` as const,
      skillNameUrl: `super_skill_name_${name}` as const,
      iconUrl: superSkillIcon(name),
    })),
  ),
)
