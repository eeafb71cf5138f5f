import { report } from '@/engine/report'
import { tweens } from '@/engine/Tweens'
import type { Component } from '../Component'
import type { IComponentPlug } from './IComponentPlug'
import type { UIList } from './UIList'
import { VOListScrollNumber } from './vos_core/VOListScrollNumber'

/**
 * Rolls "list_scroll_number" through whole turns and stops on one row. The list is virtual and looping, and
 * whoever owns it has filled it.
 */
export class UIListScrollNumber implements IComponentPlug {
  posX = 0
  private list: UIList | undefined
  private roll: VOListScrollNumber | undefined
  private _posY = 0

  resetComponent(component: Component): void {
    this.list = component.getChild('list_scroll_number')
    if (!this.list) this.complain('UIListScrollNumber 组件需要的基础组件不能为null')
  }

  /** A roll starts at once, in place of one under way. */
  get dataSource(): VOListScrollNumber | undefined {
    return this.roll
  }
  set dataSource(value: unknown) {
    if (!(value instanceof VOListScrollNumber)) return
    this.roll = value
    const { turn } = this
    if (!this.list || !turn) return
    tweens.clearAll(this)
    this.posY = -turn
    const row = turn / this.list.itemCount
    tweens.to(this, { posY: -(turn * value.m_quan + row * value.m_number) }, value.m_time, value.m_ease)
  }

  /** How far the list has rolled, over all turns; 0 or negative. */
  get posY(): number {
    return this._posY
  }
  set posY(value: number) {
    this._posY = value
    const { turn } = this
    if (turn) this.list!.scrollPane?.setPosYByOffset(value % turn)
  }

  /** Height of all rows. */
  private get turn(): number {
    const { list } = this
    return list ? (list.getChildAt(0)?.height ?? 0) * list.itemCount : 0
  }

  protected complain(text: string): void {
    report.error('kit', text)
  }
}
