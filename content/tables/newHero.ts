import { ActivityHonorSailHeroRecommendTableData } from '../../src/staticdata/activityMatches'
import {
  ActivityStageRewardGroupTableData,
  ActivityStageRewardTableData,
} from '../../src/staticdata/activityStages'
import { growth } from '../events/newHero'
import { allHeroes, type HeroName } from '../heroes'
import { standsOut } from '../heroRatings'
import { rows } from '../rows'
import { products } from '../shop'
import type { WordKey } from '../words'

const Condition = { hero: 1, quality: 2 }
/** A paid tier's row, which is also its product, stands so far behind its stage's. */
const PAID = 20

const stages = [...growth].flatMap(([activityID, list]) =>
  list.map(({ hero, quality, level, ...stage }, at) => ({
    ...stage,
    activityID,
    id: activityID + 10 + at,
    conditionType: quality ? Condition.quality : Condition.hero,
    conditionValue: level ? [quality ?? hero!, level] : [],
  })),
)

export const pageRows = rows(
  ActivityStageRewardTableData,
  [...growth.keys()].map(activityID => {
    const own = stages.filter(stage => stage.activityID === activityID)
    return {
      activityID,
      freeID: own.map(({ id }) => id),
      groupID: own.flatMap(({ id, paid }) => (paid ? id + PAID : [])),
    }
  }),
)

export const stageRows = rows(
  ActivityStageRewardGroupTableData,
  stages.flatMap(({ id, conditionType, conditionValue, prize, paid }) => [
    { id, conditionType, conditionValue, prize: [prize], relationID: paid ? id + PAID : 0 },
    ...(paid
      ? [
          {
            id: id + PAID,
            conditionType,
            conditionValue,
            rechargeID: id + PAID,
            rechargeNum: paid.times ?? 1,
          },
        ]
      : []),
  ]),
)

export const stageProducts = products(
  stages.flatMap(({ id, paid }) => {
    if (!paid) return []
    const { times = 1, ...pack } = paid
    // The event comes again, so no limit holds for good.
    return { id: id + PAID, name: 'new_hero_pack', limitMaxDayNum: times > 1 ? times : 0, ...pack }
  }),
)

/** Who deal damage, who help the others, and who hinder the monsters. Those that stand out now are recommended. */
const GOOD_AT: Record<number, readonly HeroName[]> = {
  1: ['panda', 'statue', 'mech', 'moon', 'anubis', 'phantom', 'riddler', 'hunter'],
  2: ['princess', 'sprout', 'captain', 'sphinx', 'professor', 'koala'],
  3: ['penguin', 'lich', 'hexer', 'reaper'],
}
const MOST_OF_A_KIND = 4

export const recommendedRows = rows(
  ActivityHonorSailHeroRecommendTableData,
  Object.entries(GOOD_AT).flatMap(([type, heroes]) =>
    heroes
      .filter(standsOut)
      .slice(0, MOST_OF_A_KIND)
      .map(name => {
        const { id } = allHeroes.find(hero => hero.name === name)!
        return {
          groupID: 1,
          type: Number(type),
          heroID: id,
          heroTital: `hero_name_${id}` as WordKey,
          heroInfo: `hero_info_${id}` as WordKey,
        }
      }),
  ),
)
