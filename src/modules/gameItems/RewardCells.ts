import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { clock } from '@/engine/clock'
import { timer } from '@/engine/Timer'
import { tweens } from '@/engine/Tweens'
import type { UI_ItemReward } from '@/guicode/viewuicode/game_items'
import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { BoneId } from '@/modules/bone/BoneId'
import { HeroQuality, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { tapCell } from '@/modules/items/cellTap'
import { countText } from '@/modules/items/ItemGoods'
import { setting } from '@/modules/utils/setting'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { middleOf } from './flyItem/counters'
import type { Money } from './flyItem/flyRewards'

const SHINE_SCALE = 1.15
/** Where not all rows fit, so much of the next one shows that they are there. */
const PEEK = 0.4
/** The list's padding, in which marks, shine and second lines have room. */
const RIM = 44
/** What stays free above and below all that the pop-up shows. */
const MARGIN = 40

const MONEY: readonly number[] = [ItemId.gold, ItemId.diamond]

/** How cells come in: usually they spring up, in the show of a draw they fall into place. */
const ENTRANCES = {
  usual: { scale: 0.3, ms: 320, ease: 'backOut', wait: 160 },
  show: { scale: 1.4, ms: 200, ease: 'elasticInOut', wait: 0 },
} as const
const USUAL_STEP_MS = 60
const TICK_RISE = 0.04
const MOST_TICKS = 24
/** After a show that went on beyond the first rows, the list comes back to them. */
const BACK_MS = 400

/** The list of rewards: its cells, their shine, and how they come in one after the other. */
export class RewardCells {
  private readonly shines = new Map<UI_ItemReward, BoneBase>()
  private readonly itemOf = new Map<UI_ItemReward, VOItemBase>()
  /** The bag remembers arrivals until the next purchase; each is new in one showing only. */
  private readonly greeted = new WeakSet<VOItemBase>()
  private items: readonly VOItemBase[] = []
  private entrance: keyof typeof ENTRANCES = 'usual'
  private began = 0
  private step = 0
  private shownRows = 0
  /** Cells that have been heard. */
  private heard = 0

  constructor(private readonly list: UIList) {
    list.m_listItemRender = (index: number, row: UI_ItemReward, item: VOItemBase) => {
      this.fill(row, item)
      this.bringIn(row, index)
    }
    list.setVirtual()
  }

  /** Shows items from the top. With `ended` they make a show of it, which the list follows to its end. */
  show(items: readonly VOItemBase[], ended?: () => void): void {
    const { list } = this
    const pane = list.scrollPane!
    const columns = list.columnCount
    const rows = Math.ceil(items.length / columns)
    this.stop()
    this.items = items
    this.entrance = ended ? 'show' : 'usual'
    this.step = !ended ? USUAL_STEP_MS : rows <= 4 ? 40 : 100
    this.began = clock.now() + ENTRANCES[this.entrance].wait
    this.fit()
    pane.scrollToTop()
    list.dataSource = items
    this.heard = 0
    timer.once(ENTRANCES[this.entrance].wait, this, this.hearCells)
    if (!ended) return
    const end = Math.max(0, pane.contentHeight - pane.viewHeight)
    const back = (): void => void tweens.to(pane, { scrollY: 0 }, BACK_MS, 'cubicInOut', ended)
    tweens.to(pane, { scrollY: end }, rows * this.step * columns, 'linear', end ? back : ended)
  }

  /** Makes the list as high as its rows need, or as what else shows in the pop-up leaves room for. */
  fit(): void {
    const { list, items } = this
    const rowHeight = list.rowSize[1] + list.lineGap
    const rows = Math.ceil(items.length / list.columnCount)
    const room = (list.parent!.roomInLine(list) - MARGIN - RIM + list.lineGap) / rowHeight
    this.shownRows = rows > room ? Math.max(1, Math.floor(room - PEEK)) + PEEK : Math.max(1, rows)
    list.height = this.shownRows * rowHeight - list.lineGap + RIM
    list.touchable = rows > room || takesTouches(items)
  }

  /** Gold and diamonds, with the places of the stage at which the player sees them. */
  get money(): Money {
    return [...this.itemOf].flatMap(([row, item]) =>
      MONEY.includes(item.id) && !item.isVirtualItem && row.parent
        ? [[item, middleOf(row.m_loader_icon)] as const]
        : [],
    )
  }

  /** The showing is over. */
  clear(): void {
    for (const item of this.items) {
      const arrival = arrivalOf(item)
      if (arrival) this.greeted.add(arrival)
    }
    this.items = []
    this.stop()
  }

  private stop(): void {
    tweens.clearAll(this.list.scrollPane)
    for (let i = 0; i < this.list.numChildren; i++) tweens.clearAll(this.list.getChildAt(i))
    for (const shine of this.shines.values()) BoneBase.removeBone(shine)
    this.shines.clear()
    this.itemOf.clear()
    this.list.clear()
    timer.clear(this, this.hearCells)
  }

  private fill(row: UI_ItemReward, item: VOItemBase): void {
    const { type = 0, quality = 0 } = item.baseData ?? {}
    const arrival = arrivalOf(item)
    const isEmote = type === ItemType.expression
    this.itemOf.set(row, item)
    row.c_type.selectedIndex = type
    row.c_quality.selectedIndex = type === ItemType.headFrame ? 0 : quality
    row.c_new.pageIf('new', arrival && !this.greeted.has(arrival))
    row.c_identifying.selectedIndex = item.identifying
    row.m_loader_icon.url = isEmote ? '' : item.getIcon()
    row.m_item_expression.m_loader_expression.url = isEmote ? item.getIcon() : ''
    row.m_loader_frame.url = item.getHeadQualityIcon()
    row.m_txt_name.text = item.getName()
    row.m_txt_num.text = countText(item.count)
    row.setClick(row, () => tapCell(item, row.m_item_expression))
    BoneBase.removeBone(this.shines.get(row))
    this.shines.delete(row)
    if (quality < HeroQuality.legend) return
    const shine = BoneBase.pool.getObj().reset(BoneId.rewardShine, null, PlayMode.endless)
    row.m_item_bone.setDisplay(shine.scale(SHINE_SCALE, SHINE_SCALE))
    this.shines.set(row, shine)
  }

  /** A tick for each cell that comes in, higher from one to the next. */
  private hearCells(): void {
    const inTurn = this.entrance === 'show' ? this.items.length : this.shownRows * this.list.columnCount
    if (this.heard >= Math.min(this.items.length, inTurn, MOST_TICKS)) return
    SoundControl.getInstance().playSoundById(SoundId.count, true, { rate: 1 + this.heard++ * TICK_RISE })
    timer.once(this.step, this, this.hearCells)
  }

  /** Rows are made as they scroll into view: each keeps to its own moment, and is simply there once that has passed. */
  private bringIn(row: UI_ItemReward, index: number): void {
    const { scale, ms, ease } = ENTRANCES[this.entrance]
    const isInTurn = this.entrance === 'show' || index < Math.ceil(this.shownRows) * this.list.columnCount
    const delay = isInTurn ? this.began + index * this.step - clock.now() : -Infinity
    const isThere = delay < -ms
    tweens.clearAll(row)
    row.pivot(0.5).scale(isThere ? 1 : scale).alpha = isThere ? 1 : 0
    if (!isThere) tweens.to(row, { uniformScale: 1, alpha: 1 }, ms, ease, null, Math.max(0, delay))
  }
}

/** The player knows money, even if they had spent the last of it. */
const arrivalOf = ({ id, isVirtualItem }: VOItemBase): VOItemBase | undefined =>
  isVirtualItem || MONEY.includes(id) ? undefined : VOItemControl.getInstance().getAddItemByStaticID(id)

/** On a short list a tap closes the pop-up, as everywhere else. A single rune stone wants to be looked at. */
function takesTouches(items: readonly VOItemBase[]): boolean {
  const least = setting('open_compensate_reward_info_touchable_num')
  return items.length >= least || (items.length === 1 && items[0].baseData?.type === ItemType.runeStone)
}
