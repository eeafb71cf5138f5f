import type { VOTower } from '../vos/VOTower'

/** What a piece under the finger tells and asks the panels around the field. They put themselves here. */
export const carrying = {
  /** The card of a pressed piece's hero. The other camp's hides by itself, the own when the finger is lifted. */
  showHeroInfo: (_tower: VOTower, _isAutoHide: boolean): void => {},
  hideHeroInfo: (): void => {},
  /** 1: the piece is carried, 0: no longer. */
  updateRecoverState: (_state: 0 | 1, _tower: VOTower): void => {},
  /** The y of the stage below which a dropped piece is recycled. */
  getRecoverY: (): number => Number.POSITIVE_INFINITY,
}
