import type { Message } from '@/common/net/Message'
import { EffectRecord } from '@/modules/battle/base/skilleffect/effectRecordTypes'
import { fight } from '@/modules/protocol/fight'
import { Allowance, type Pace } from '../allowance'

// How much one client may have the other one do. Each thing takes time on that one's page, and a slow phone that can't keep
// up counts as away. What is more is left out.

/** A message that is passed on, a skill's effect by its `EffectRecord`, or one of the fight server's own counts. */
type Told = Message | number | 'numbers' | 'returns' | 'strikes' | 'called'

/** Of all that has no line of its own. Honest players have 14 in ten seconds at most, and 9 at once. */
const USUAL: Pace = { aSecond: 5, atOnce: 60 }

const TAPS: Pace = { aSecond: 15, atOnce: 200 }

/** What honest players tell more often, or the other page takes long to show. A line that was cut brings all at once. */
const PACES = new Map<Told, Pace>([
  /** All that a client says, whatever it is about: an honest one 3000 numbers in its liveliest second. */
  ['numbers', { aSecond: 4000, atOnce: 30_000 }],
  /** The other client has to write the battle down, and tells its player that the rival is back. */
  ['returns', { aSecond: 0.2, atOnce: 6 }],

  // What fingers do on the board: nobody taps faster for long, and without one of these both pages would differ.
  [fight.Fight_Random_Tower_SYNC, TAPS],
  [fight.Fight_Mix_Tower_SYNC, TAPS],
  [fight.Fight_Level_Tower_SYNC, TAPS],

  // They come with kills: up to five in a second, and 25 at once.
  [fight.Fight_SP_SYNC, { aSecond: 20, atOnce: 200 }],
  [EffectRecord.raceKill, { aSecond: 20, atOnce: 200 }],
  [EffectRecord.mythicKills, { aSecond: 20, atOnce: 200 }],
  [fight.Fight_Notice_Other_Effect_SYNC, { aSecond: 40, atOnce: 400 }],

  /** A player's skill takes half a minute to be ready, and a banner tells of it. */
  [EffectRecord.playerSkill, { aSecond: 0.1, atOnce: 6 }],
  /** The monsters that it calls between partners: two at a time. */
  ['called', { aSecond: 0.1, atOnce: 4 }],
  /** They come with a sound. */
  [fight.Fight_Expression, { aSecond: 1, atOnce: 5 }],
  /** Each changes up to 15 pieces. Honest players have two in ten seconds; only who recycles their pieces has more. */
  [fight.Fight_Tower_State_SYNC, { aSecond: 3, atOnce: 40 }],
  /** Each is seen for up to three seconds. */
  [fight.Fight_Effect_SYNC, { aSecond: 5, atOnce: 30 }],
  /** Those on the other player's board, which they could hide. */
  ['strikes', { aSecond: 1, atOnce: 5 }],
])

/** What one client has told of late. */
export class Paces {
  private readonly allowances = new Map<Told, Allowance>()

  /** Whether it may tell so much more of this. */
  allow(told: Told, amount = 1): boolean {
    const { aSecond, atOnce } = PACES.get(told) ?? USUAL
    const allowance = this.allowances.get(told) ?? new Allowance(aSecond, atOnce)
    this.allowances.set(told, allowance)
    return allowance.take(amount)
  }
}
