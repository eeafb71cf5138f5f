import type { WordKey } from '@/globals/words'

/** What a mode has to say about its rooms. Without it, they are made and joined with no parameters. */
export interface RoomMode {
  createParams?(): number[]
  /** For who types the room's number. */
  joinParams?(): number[]
  /** What an invitation carries besides the room: a JSON object, or numbers between commas. */
  extra?(): string
  /** Whether a room could lead to a battle now. It says nothing: without it, buttons that make or join one are grey. */
  isPlayable?(): boolean
  /** When the last battle can begin, in UTC seconds, if that is earlier than the end of its event. */
  closesAt?(): number | undefined
  /** Whether the invited player may come; who says no tells why. It gets the parameters of their request. */
  mayJoin?(params: readonly number[]): boolean
  /** Tells a guest what they may regret, and lets them in if they agree. Who types a number has only the `joinParams`. */
  warnGuest?(params: readonly number[], join: () => void): void
  /** Words for the error codes of its own. */
  readonly refusals?: Readonly<Record<number, WordKey>>
  /** Opens a create panel of the mode's own. */
  openCreate?(): void
}

export const hasBattleFor = (fightType: number): boolean => roomHooks.modes[fightType]?.isPlayable?.() ?? true

/** Every way into another player's room. */
export function joinWarned(fightType: number, params: readonly number[], join: () => void): void {
  const mode = roomHooks.modes[fightType]
  if (mode?.warnGuest) mode.warnGuest(params, join)
  else join()
}

/** What rooms ask of the modes. Each puts itself here when it plugs itself in. */
export const roomHooks = {
  /** By fight type. */
  modes: {} as Record<number, RoomMode | undefined>,
}
