import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import {
  PTCL_T_Fight_BattleReport,
  PTCL_T_Fight_Report_Role,
  PTCL_T_Fight_Report_RoleHeroDetail,
} from '@/modules/protocol/fight'
import { setAttribute } from '../../server/attributes'
import { type Fighter, fighterOf, robotFor, type Tally } from '../../server/fighters'
import { ladderOf } from '../../server/ladder'
import { settle } from '../../server/matches/settle'
import { int64Of } from '../../server/wire'
import { againstRobot } from '../../tools/battle/setups'
import type { Player } from './Player'

export interface Verdict {
  readonly won: boolean
  /** The player's, before the battle. */
  readonly score?: number
  readonly tally?: Partial<Tally>
  readonly rival?: Partial<Fighter>
  /** By the places in the decks: the player's, and the rival's. */
  readonly damage?: readonly [own: number[], other: number[]]
}

/** Enters a battle and has the server settle it at once, as a test wants it. Ends when its end screen stands. */
export async function endBattle(
  game: Player,
  { won, score, tally, rival, damage = [[], []] }: Verdict,
): Promise<void> {
  const { role } = game.onServer
  const ladder = ladderOf(role)
  if (score !== undefined) setAttribute(role, Attr.ROLE_ATTR_SCORE, score)
  Object.assign(ladder.tally, tally)
  await game.enterBattle(againstRobot(1))
  await game.seeNo('ViewGameSubloading')

  const own = fighterOf(role, ladder.tally)
  const robot = { ...robotFor(own), ...rival }
  const report = Object.assign(new PTCL_T_Fight_BattleReport(), { isWin: won })
  for (const [side, { id, heroes }] of [own, robot].entries()) {
    const deeds = new PTCL_T_Fight_Report_Role()
    for (const [at, { uuid }] of heroes.entries()) {
      const damageTotal = int64Of(damage[side][at] ?? 0)
      deeds.heros.putObj(
        int64Of(uuid),
        Object.assign(new PTCL_T_Fight_Report_RoleHeroDetail(), { damageTotal }),
      )
    }
    report.fightRoleInfo.putObj(int64Of(id), deeds)
  }
  const wish = { fightType: 1, params: [], banPick: 0, arrayGroup: 0 }
  const seats = [
    { fighter: own, wish, note: 0, token: 'own' },
    { fighter: robot, wish, note: 0 },
  ]
  const match = { fightType: 1, netMod: 1, seeds: [], seats, isTold: true, seen: 0, wave: 3 }
  settle(match, [role], () => won, report)
  await game.see('ViewPvpEnd')
}
