import { CSVBoneTableData } from '../../../src/staticdata/looks'
import {
  CSVArtilleryHeroLevel,
  CSVPveBuffData,
  CSVPveBuffGroup,
  CSVSkillEffectTableData,
  CSVSkillTableData,
} from '../../../src/staticdata/skills'
import {
  BattleHeroAwakenTableData,
  BattleHeroIconFunctionTableData,
  BattlePositionBuffTableData,
  TowerTimeBuffGropeTableData,
} from '../../../src/staticdata/towers'
import { allHeroes, MERGED } from '../../heroes'
import { shownAs } from '../../marks'
import { Sign, signFile } from '../../roster/signs'
import { Attribute } from '../../roster/terms'
import { rows } from '../../rows'

// What each hero does in a battle, as `content/roster` declares it.

const kits = allHeroes.map(({ kit }) => kit)
const buffs = kits.flatMap(kit => kit.buffRows)

export const heroSkills = rows(
  CSVSkillTableData,
  kits.flatMap(kit => kit.skillRows),
)
export const heroEffects = rows(
  CSVSkillEffectTableData,
  kits.flatMap(kit => kit.effectRows),
)
export const heroBuffs = rows(
  CSVPveBuffData,
  buffs.map(({ maxNum: _, mark: __, atMost: ___, ...buff }) => buff),
)

/** As a group's `limitType`. */
const UPPER = 1

export const heroBuffGroups = rows(
  CSVPveBuffGroup,
  buffs
    .filter(({ id, groupID }) => id === groupID)
    .map(({ id, mark, maxNum = 1, atMost }) => ({
      id,
      maxNum,
      animationIdVec: shownAs(mark),
      ...(atMost && { attributeLimit: { attributeType: Attribute.attack, limit: atMost }, limitType: UPPER }),
    })),
)

/** A hero has the same skills at every merge level. */
export const pieceSkills = rows(
  BattleHeroAwakenTableData,
  kits.flatMap(({ hero, stages }) =>
    stages.flatMap(({ level, skillIds, versusIds, peaceIds, endowment }) => {
      const inPeace = [...skillIds, ...peaceIds]
      const modes = {
        battleSkillVec: [...skillIds, ...versusIds],
        cooprationSkillVec: inPeace,
        roguelikeSkillVec: inPeace,
      }
      return MERGED.map((_, i) => ({
        heroId: hero.id,
        trainLevel: level,
        mixLevel: i + 1,
        ...modes,
        ...endowment,
      }))
    }),
  ),
)

export const heroBadges = rows(
  BattleHeroIconFunctionTableData,
  allHeroes.flatMap(({ id, badge, badgeFrom = 1 }) =>
    badge ? [{ heroId: id, functionID: badge, level: badgeFrom }] : [],
  ),
)

export const signBones = rows(
  CSVBoneTableData,
  Object.entries(Sign).map(([name, id]) => ({ id, skUrl: `bone/${signFile(name)}.json` })),
)

// Tables that one hero has to itself.
const ownRows = (table: unknown) =>
  kits.flatMap(kit => kit.otherRows).find(written => written.table === table)!
export const squareBuffs = ownRows(BattlePositionBuffTableData)
export const timeBuffs = ownRows(TowerTimeBuffGropeTableData)
export const artilleryRanks = ownRows(CSVArtilleryHeroLevel)
