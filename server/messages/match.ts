import { FightType } from '@/modules/battle/base/fightTypes'
import { NetMod, Side } from '@/modules/battle/base/kinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { fight } from '@/modules/protocol/fight'
import { match } from '@/modules/protocol/match'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { type Dice, dice } from '../dice'
import type { Feature } from '../features'
import { abstractOf, fighterOf, hasWholeDeck, robotFor } from '../fighters'
import { ladderInformation, ladderOf, type Match, settle } from '../ladder'
import { type Role, tell } from '../roles'
import { int64Of, mapOf } from '../wire'

const Refusal = { alreadyMatched: 1, unknownMatch: 1, fightNotOver: 3, noMatch: 4 } as const
const VERSUS_PATTERN = 1
const SEED_COUNT = 100
const HIGHEST_SEED = 10_000

/** A battle can't be taken up again, and leaving it must not be a way around a defeat. */
function welcome(role: Role): void {
  const { open } = ladderOf(role)
  if (open) settle(role, open)
}

const messages = [
  ...answering(match, {
    __cs__p_match_fight({ fightType, banPick, arrayGroup }, player) {
      const { role } = player
      const ladder = ladderOf(role)
      const own = fighterOf(role, ladder.tally)
      if (ladder.open) return { errorcode: Refusal.fightNotOver }
      if (fightType !== FightType.ladder || banPick || arrayGroup || !hasWholeDeck(own))
        return { errorcode: Refusal.noMatch }
      const made = { own, robot: robotFor(own) }
      ladder.open = made
      player.afterReply(() => tellMatch(role, made))
      return { errorcode: 0 }
    },
    // A robot is always at hand, so nobody waits in a queue.
    __cs__p_match_cancel: (_, { role }) => ({ errorcode: ladderOf(role).open ? Refusal.alreadyMatched : 0 }),
  }),
  ...answering(fight, {
    __cs__p_fight_report_result_to_logic({ data }, { role }) {
      const { open } = ladderOf(role)
      // Every robot has an id of its own, by which a report names its match.
      if (!open || !data.fightRoleInfo.containsKey(int64Of(open.robot.id)))
        return { errorcode: Refusal.unknownMatch }
      settle(role, open, data)
      return { errorcode: 0 }
    },
  }),
]

/** As many battles as its trophies would have taken. */
function invent(role: Role, seeded: Dice): void {
  const winNum = Math.ceil(attribute(role, Attr.ROLE_ATTR_SCORE) / 20)
  Object.assign(ladderOf(role).tally, { winNum, lostNum: seeded.between(winNum >> 2, winNum) })
}

export const feature: Feature = {
  messages,
  welcome,
  information: ladderInformation,
  veteran: invent,
  resident: invent,
}

function tellMatch(role: Role, { own, robot }: Match): void {
  const seeds = new Set<number>()
  while (seeds.size < SEED_COUNT) seeds.add(dice.between(1, HIGHEST_SEED))
  tell(role, match.Match_Result, {
    fightType: FightType.ladder,
    fightModule: NetMod.robot,
    fightPattern: VERSUS_PATTERN,
    roleIdentity: Side.home,
    matchRoles: mapOf([own, robot].map(each => [int64Of(each.id), abstractOf(each, FightType.ladder)])),
    seedId: [...seeds],
  })
}
