import { FightType } from '@/modules/battle/base/fightTypes'
import { LevelState } from '@/modules/guide/guideKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { MatchRefusal } from '@/modules/protocol/match'
import { guideLevels, OWN_GROUP, robotGroups } from '../../content/guide'
import { Attribute } from '../../content/heroes'
import { Robot } from '../../content/robots'
import { item } from '../../content/rows'
import { attribute } from '../attributes'
import { give } from '../bag'
import { clientInts } from '../clientInts'
import { fighterOf, robotFor } from '../fighters'
import { attributesAt, type MatchHero } from '../heroes'
import { kept } from '../kept'
import type { Wish } from '../matches/Match'
import type { Mode } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'

const paidLevels = kept('guide levels', (): number[] => [])

const levelOf = ({ params: [own, rival] }: Wish) =>
  guideLevels.find(level => own === OWN_GROUP && level.rival === rival)

function deckOf(group: number): MatchHero[] {
  const { heroes, strength } = robotGroups[group]
  return heroes.map((id, at) => ({
    id,
    uuid: at + 1,
    level: 1,
    bonus: attributesAt(id, 1)
      .filter(({ type }) => type === Attribute.attack)
      .map(({ type, value }) => ({ type, value: Math.round(value * (strength - 1)) })),
  }))
}

/** The levels of the tutorial, with lent decks. One that is left is simply played again. */
export default {
  fightType: FightType.guide,
  hasQueue: true,
  isNeverShared: true,
  isNeverRestored: true,
  refusal: (role, wish) =>
    levelOf(wish) && attribute(role, Attr.ROLE_ATTR_GUIDEGROUPID) ? undefined : MatchRefusal.noMatch,
  fighter: role => ({
    ...fighterOf(role, tallyOf(role, FightType.guide)),
    heroes: deckOf(OWN_GROUP),
    gear: undefined,
  }),
  fillIn: ({ fighter, wish }) => ({
    ...robotFor(fighter),
    heroes: deckOf(levelOf(wish)!.rival),
    gear: undefined,
    aiid: Robot.novice,
  }),
  settle(role, { isWon, own, prizes }) {
    const { id, hero, prize } = levelOf(own.wish)!
    give(role, prizes)
    if (!isWon) return {}
    // The page may close before it has heard of the victory.
    clientInts(role)[id] = LevelState.won
    if (paidLevels(role).includes(id)) return {}
    paidLevels(role).push(id)
    give(role, [...prize, ...(hero ? [item(hero)] : [])])
    return {}
  },
} satisfies Mode
