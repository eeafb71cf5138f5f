import { timer } from '@/engine/Timer'
import type { Component } from '@/uikit/Component'
import type { ProgressBar } from '@/uikit/ProgressBar'
import { PveMonsterControl } from '../../../base/monster/PveMonsterControl'
import type { VOMonster } from '../../../base/vos/VOMonster'

/** A boss is hit in nearly every frame, and a text is painted whenever it changes. */
const TITLE_MS = 120

/**
 * The hit points of one side's boss. It only falls, unless it is forced. In a race the next boss may come before the last
 * one has fallen: it shows the newest.
 */
export class BossBar {
  private gid = 0
  private title = ''
  private isResting = false

  /** Where both sides' bars stand together, the player's head tells whose it is. */
  constructor(
    private readonly bar: ProgressBar,
    private readonly owner?: Component,
  ) {}

  show(boss: VOMonster, isForced: boolean): void {
    const { bar } = this
    if (isForced) this.gid = boss.gid
    else if (boss.gid !== this.gid || bar.value < boss.hp) return
    if (isForced) this.appear(true)
    bar.max = boss.hp_max
    bar.value = boss.hp
    this.title = boss.getShowHp()
    if (isForced || !this.isResting) this.write()
  }

  /** It has fallen or arrived, and another may still be on the path. */
  gone({ gid, campId }: VOMonster): void {
    if (gid !== this.gid) return
    this.hide()
    const left = PveMonsterControl.getInstance()
      .getMonsterVectorByType()
      .map(({ voRole }) => voRole)
      .findLast(one => one.gid !== gid && one.campId === campId && one.csvMonsterData.battleMainBoss)
    if (left) this.show(left, true)
  }

  hide(): void {
    this.gid = 0
    this.appear(false)
  }

  private appear(isShown: boolean): void {
    this.bar.visible = isShown
    if (this.owner) this.owner.visible = isShown
  }

  private write(): void {
    this.isResting = this.bar.title !== this.title
    this.bar.title = this.title
    if (this.isResting) timer.once(TITLE_MS, this, this.write)
  }
}
