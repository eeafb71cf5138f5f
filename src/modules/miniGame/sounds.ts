import { SoundId } from '@/common/sound/SoundId'
/** The games borrow the battle's sounds. */
export const MiniGameSound = {
  won: SoundId.won,
  lost: SoundId.lost,
  lift: SoundId.lift,
  match: SoundId.merge,
  grow: SoundId.levelUp,
  blow: SoundId.boom,
  falls: SoundId.monsterFalls,
} as const
