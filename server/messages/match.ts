import { FightType } from '@/modules/battle/base/fightTypes'
import { NetMod, Side } from '@/modules/battle/base/kinds'
import { fight } from '@/modules/protocol/fight'
import { match } from '@/modules/protocol/match'
import { answering } from '../answering'
import { abstractOf, between, fighterOf, hasWholeDeck, robotFor } from '../fighters'
import { informationOf, ladderOf, type Match, settle } from '../ladder'
import type { RoleData } from '../messages'
import type { Player } from '../player'
import { int64Of, mapOf } from '../wire'

const Refusal = { alreadyMatched: 1, unknownMatch: 1, fightNotOver: 3, noMatch: 4 } as const
const VERSUS_PATTERN = 1
const SEED_COUNT = 100
const HIGHEST_SEED = 10_000

export const roleData = ({ role }: Player): RoleData => ({ information: informationOf(role) })

/** A battle can't be taken up again, and leaving it must not be a way around a defeat. */
export function welcome(player: Player): void {
  const { open } = ladderOf(player.role)
  if (open) settle(player, open)
}

export const messages = [
  ...answering(match, {
    __cs__p_match_fight({ fightType, banPick, arrayGroup }, player) {
      const ladder = ladderOf(player.role)
      const own = fighterOf(player, ladder.tally)
      if (ladder.open) return { errorcode: Refusal.fightNotOver }
      if (fightType !== FightType.ladder || banPick || arrayGroup || !hasWholeDeck(own))
        return { errorcode: Refusal.noMatch }
      const made = { own, robot: robotFor(own) }
      ladder.open = made
      player.afterReply(() => tellMatch(player, made))
      return { errorcode: 0 }
    },
    // A robot is always at hand, so nobody waits in a queue.
    __cs__p_match_cancel: (_, { role }) => ({ errorcode: ladderOf(role).open ? Refusal.alreadyMatched : 0 }),
  }),
  ...answering(fight, {
    __cs__p_fight_report_result_to_logic({ data }, player) {
      const { open } = ladderOf(player.role)
      // Every robot has an id of its own, by which a report names its match.
      if (!open || !data.fightRoleInfo.containsKey(int64Of(open.robot.id)))
        return { errorcode: Refusal.unknownMatch }
      settle(player, open, data)
      return { errorcode: 0 }
    },
  }),
]

function tellMatch(player: Player, { own, robot }: Match): void {
  const seeds = new Set<number>()
  while (seeds.size < SEED_COUNT) seeds.add(between(1, HIGHEST_SEED))
  player.send(match.Match_Result, {
    fightType: FightType.ladder,
    fightModule: NetMod.robot,
    fightPattern: VERSUS_PATTERN,
    roleIdentity: Side.home,
    matchRoles: mapOf([own, robot].map(each => [int64Of(each.id), abstractOf(each, FightType.ladder)])),
    seedId: [...seeds],
  })
}
