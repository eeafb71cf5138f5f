import type { Drop } from '@/modules/item_datas/itemKinds'

/** What the opening of chests has to know of other features. Each puts its answers here when it plugs itself in. */
export const chestHooks = {
  /** Of a patrol chest's rewards, those that its show tells of. */
  patrolShows: (_boxID: number, prize: readonly Drop[]): readonly Drop[] => prize,
  /** The player has seen a patrol draw: its page moves its progress on. */
  patrolDrawSeen: (): void => {},
}
