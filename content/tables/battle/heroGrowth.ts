import { BattleLevelupTableData, BattleMixTableData } from '../../../src/staticdata/towers'
import { Attribute, allHeroes, attribute, MERGED } from '../../heroes'
import { rows } from '../../rows'
import type { WordKey } from '../../words'

// How heroes grow during a battle. Two pieces are a little stronger than what they merge into, and gain more from a
// level-up; but a merge frees a square. So spreading pays while there is room, and merging once there is none.

/** Energy for the step from each level to the next. */
const COSTS = [100, 200, 400, 700, 0]
/** What each level adds: a share of the hero's attack to every piece, and percent of the piece's own. */
const PER_LEVEL = { share: 0.15, percent: 20 }

/** What a merge level adds besides attack, as the hero's page tells it. */
const told = (type: number, value: number) => ({
  syntheticType: [`hero_attribute_${type}` as WordKey],
  syntheticValue: [{ info_value: `+${value}` }],
  syntheticSymbol: ['hero_attribute_percent'] as const,
})

const pieces = allHeroes.flatMap(hero => MERGED.map((strength, i) => ({ ...hero, strength, level: i + 1 })))

export const mergeLevels = rows(
  BattleMixTableData,
  pieces.map(({ id, gift, attack, strength, level }) => ({
    heroId: id,
    level,
    avataID: id,
    attr: [
      attribute(Attribute.attack, attack * (strength - 1)),
      gift ? attribute(...gift(level)) : [],
    ].flat(),
    ...(gift && gift(level)[1] > 0 && told(...gift(level))),
  })),
)

export const battleLevels = rows(
  BattleLevelupTableData,
  allHeroes.flatMap(({ id, attack }) =>
    COSTS.map((cost, gained) => ({
      heroId: id,
      level: gained + 1,
      cost,
      attr: [
        attribute(Attribute.attack, attack * PER_LEVEL.share * gained),
        attribute(Attribute.attackPercent, PER_LEVEL.percent * gained),
      ],
      strAttri: ['pve_fight_levelUP_level', 'pve_fight_levelUP_attack'] as const,
      // The attack's growth goes by the pieces on the board, so the battle works it out.
      strLevel: [`${gained + 1}`],
    })),
  ),
)
