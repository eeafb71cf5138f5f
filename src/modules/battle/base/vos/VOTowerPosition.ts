/** One square of a camp's board. It lives as long as the map that it was read from. */
export class VOTowerPosition {
  /** Where a tower stands on the map. */
  x = 0
  y = 0
  /** The map object's own place and size. */
  baseX = 0
  baseY = 0
  width = 0
  height = 0
  offsetX = 0
  offsetY = 0
  /** 1 to 15. */
  index = 0
  type = 0
  /** Only for the places of players' avatars. */
  scaleValue = 0
  isLeftDirectX = false
  super_tower = 0
  /** Above 0 on a boss square. */
  towerType = 0
  camp = 0
  /** Only the tower control changes this. */
  isHaveTower = false
  /** The tower that has just left comes back. */
  isAwaited = false

  get isFree(): boolean {
    return !this.isHaveTower && !this.isAwaited
  }

  /** Where marks above the square begin. */
  getMapPoint(): { x: number; y: number } {
    return { x: this.x - this.width / 2, y: this.y - 2 * this.height - 30 }
  }

  /** The copy is free, and knows nothing of the map object. */
  clone(): VOTowerPosition {
    const fresh = { baseX: 0, baseY: 0, scaleValue: 0, isHaveTower: false, isAwaited: false }
    return Object.assign(new VOTowerPosition(), this, fresh)
  }
}
