import { mode as bounty } from '../messages/bounty'
import { mode as coopEvent } from '../messages/coopEvent'
import { mode as copyArena } from '../messages/copyArena'
import { mode as duelMatch } from '../messages/duelMatch'
import { mode as godVsDemon } from '../messages/godVsDemon'
import { mode as hunt } from '../messages/hunt'
import { mode as limitChallenge } from '../messages/limitChallenge'
import { mode as randomArena } from '../messages/randomArena'
import { mode as winStreak } from '../messages/winStreak'

/** Each stands beside the records and answers of its event. */
export default [
  randomArena,
  copyArena,
  winStreak,
  limitChallenge,
  hunt,
  coopEvent,
  bounty,
  duelMatch,
  godVsDemon,
]
