import { VideoPlace } from '@/modules/Advert/VideoPlace'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { Revival, revivalCost } from '@/modules/playassemble/lives'
import { Refusal } from '@/modules/protocol/Refusal'
import { take } from './bag'
import type { Run } from './events/runs'
import { openMatchOf } from './matches/Match'
import type { Role } from './roles'
import { themeBoxOf } from './themeBox'
import { type TimedMode, timedMode } from './timedModes'
import { useVideo } from './videos'
import { int64Of, mapOf, mapOfOne } from './wire'

// Runs of versus battles: wins bring prizes, losses cost lives.

export const newRun = () => ({
  winNum: 0,
  failNum: 0,
  revivals: { paid: 0, byAdvert: 0, free: 0 },
})

type WinRun = ReturnType<typeof newRun>

/** Gives a run without lives all of them back. Gives the error code. */
export function revive(
  role: Role,
  run: WinRun,
  lives: number,
  type: number,
  costs: readonly (readonly Drop[])[],
): number {
  const { revivals } = run
  if (openMatchOf(role)) return Refusal.busy
  if (run.failNum < lives) return Refusal.notAllowed
  if (type === Revival.free) {
    if (!themeBoxOf(role).isRecharge) return Refusal.locked
    if (revivals.free) return Refusal.limit
    revivals.free++
  } else if (type !== Revival.paid) return Refusal.invalid
  else if (!revivals.byAdvert && useVideo(role, VideoPlace.runRevival)) revivals.byAdvert++
  else if (take(role, revivalCost(costs, revivals.paid))) revivals.paid++
  else return Refusal.lacking
  run.failNum = 0
  return 0
}

interface ArenaRules extends Omit<TimedMode, 'count' | 'balance'> {
  runOf(role: Role, run: Run): WinRun
  /** The prizes that a win pays at once. */
  won?(role: Role, run: Run): readonly Drop[]
}

export const arenaMode = ({ runOf, won, ...rules }: ArenaRules) =>
  timedMode({
    ...rules,
    count(role, run, { isWon }) {
      runOf(role, run)[isWon ? 'winNum' : 'failNum']++
      return (isWon && won?.(role, run)) || []
    },
    balance(_, prize, { isWon, own, match }) {
      const tallies = match.seats.map(seat => {
        const { id, tally } = seat.fighter
        const hasWon = isWon === (seat === own)
        return [
          int64Of(id),
          { winNum: tally.winNum + Number(hasWon), LostNum: tally.lostNum + Number(!hasWon) },
        ] as const
      })
      return { randomArena: mapOf(tallies), battle: mapOfOne({ winner: { prize } }) }
    },
  })
