import type { Sprite } from '@/engine/Sprite'
import type { CSVGuideAutoBuildTower } from '@/staticdata/guide'
import type { UIObject } from '@/uikit/UIObject'

/** What steps ask of the battle, which is a script of its own. `inBattle.ts` fills it. */
export const guideHooks = {
  /** Monsters walk, and pieces can be taken. */
  isPlaying: (): boolean => false,
  /** The result has come. */
  isOver: (): boolean => false,
  pause: (): void => {},
  resume: (): void => {},
  leave: (): void => {},
  setSpeed: (_speed: number): void => {},
  canSummon: (_camp: number): boolean => false,
  summon: (_row: CSVGuideAutoBuildTower): void => {},
  ownPieces: (): number => 0,
  levelUpCard: (): UIObject | undefined => undefined,
  /** One that the player has beaten, halfway to the rival's path. */
  sentMonster: (): Sprite | undefined => undefined,
  functionButtons: (): readonly (UIObject | undefined)[] => [],
}
