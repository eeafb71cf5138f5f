import type { AbsScene } from '@/common/scene/AbsScene'
import { SceneControl } from '@/common/scene/SceneControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import type { Component } from '@/uikit/Component'
import { UIList } from '@/uikit/uikit_extension_core/UIList'
import { LogUtils } from '@/utils/LogUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'
import { ItemGoods } from './ItemGoods'

/** An item, a drop, or the id of an item of which one is shown. */
export type ItemSubject = VOItemBase | Drop | number

/** What a list may say of its cells, as JSON in its data. */
type Placing = Partial<Record<'scaleX' | 'scaleY' | 'x' | 'y' | 'width' | 'height', number>>

/** Lends item cells to screens. A cell comes back when its slot gets another one, or when its scene is gone. */
export class ItemGoodsControl {
  static readonly getInstance = single(() => new ItemGoodsControl())

  readonly pool = new ObjectPoolItemUtils(ItemGoods)
  /** By slot: its cell, and the scene that asked for it. */
  private readonly map = new Map<Component, { readonly cell: ItemGoods; readonly sceneId: number }>()

  constructor() {
    SceneControl.getInstance().on('EVENT_SCENE_GONE', this, this.updatePool)
  }

  /** Shows an item in a slot. For what is no item the slot stays empty, and there is no cell. */
  createItemGoods(
    sceneId: number,
    subject: ItemSubject,
    slot: Component,
    enableClick = false,
    hideNum = false,
    showText = false,
  ): ItemGoods | undefined {
    const database = itemOf(subject)
    this.empty(slot)
    if (!database) return void LogUtils.log('unknow type of : ', subject)
    const cell = this.pool.getObj()
    cell.update({ id: database.id, database, enableClick, hideNum, showText })
    showBack(slot, false)
    place(slot.addChild(cell.renderSelf), slot)
    this.map.set(slot, { cell, sceneId })
    return cell
  }

  removeItemGoods(cell: ItemGoods): void {
    for (const [slot, lent] of this.map) if (lent.cell === cell) this.empty(slot)
  }

  removeFromPool(sceneId: number): void {
    for (const [slot, lent] of this.map) if (lent.sceneId === sceneId) this.empty(slot)
  }

  updatePool(scene: AbsScene): void {
    // One that opened again while it closed has filled its slots anew.
    if (!SceneControl.getInstance().isOnStage(scene)) this.removeFromPool(scene.sceneId)
  }

  private empty(slot: Component): void {
    this.pool.putObj(this.map.get(slot)?.cell)
    this.map.delete(slot)
    showBack(slot, true)
  }
}

function itemOf(subject: ItemSubject): VOItemBase | undefined {
  if (subject instanceof VOItemBase) return subject
  if (typeof subject === 'number') return VOItemFactory.createItemDataBy(subject)
  return subject?.dropType ? VODropItemControl.getInstance().getVoItemByDropItem(subject) : undefined
}

function showBack(slot: Component, visible: boolean): void {
  const back = slot.getChild('back')
  if (back) back.visible = visible
}

function place(view: Component, slot: Component): void {
  const centre = (size: 'width' | 'height', scale = 1) => (slot[size] - view[size] * scale) / 2
  const told = slot.parent instanceof UIList ? slot.parent.data : undefined
  if (!told || typeof told !== 'string') return void view.setXY(centre('width'), centre('height'))
  const { scaleX, scaleY, ...box } = placingOf(told)
  if (scaleX !== undefined) Object.assign(view, { scaleX, x: centre('width', scaleX) })
  if (scaleY !== undefined) Object.assign(view, { scaleY, y: centre('height', scaleY) })
  for (const key of ['x', 'y', 'width', 'height'] as const) view[key] = box[key] ?? view[key]
}

function placingOf(json: string): Placing {
  try {
    return JSON.parse(json) ?? {}
  } catch (error) {
    LogUtils.error('解析自定义组件Json出错', error)
    return {}
  }
}
