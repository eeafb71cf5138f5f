import type { SubloadItem } from '@/common/subloading/ISubloading'

/** What a file `inBattle.ts` exports. It is found by itself in any folder of `src/modules`. */
export interface BattlePlug {
  /** Once, before the first battle: the time to fill seams. */
  plugIn(): void
  /** A battle is entered or taken up again: the one before it is gone, and nothing of this one has been made. */
  prepare?(): void
  /** What the battle's loading must bring for it. Players and map are known by then. */
  files?(): readonly SubloadItem[]
  /** What may come while the battle runs, as sounds do. */
  laterFiles?(): readonly SubloadItem[]
  /** The map is on the screen; the first round opens right after. */
  enter?(): void
  /** The battle has been torn down, and its units are gone. */
  exit?(): void
}
