import { Point } from '@/engine/Point'
import { word } from '@/globals/word'
import { UI_ItemPvePopWord, UI_ItemPvePopWord_guide } from '@/guicode/viewuicode/game_pve'
import { PvePlayControl } from '@/modules/battle/public_ui/panel_pve_play/PvePlayControl'
import { PvePopWordTableDataUtils } from '@/modules/utils/battle'
import type { PvePopWordTableData } from '@/staticdata/monsters'
import { root } from '@/uikit/root'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'
import type { MapPoint } from '../map/MonsterPath'
import type { BattlePart } from '../seams/parts'

type BubbleView = UI_ItemPvePopWord | UI_ItemPvePopWord_guide

interface Bubble {
  readonly view: BubbleView
  readonly popGroup: readonly PvePopWordTableData[]
  readonly popType: number
  readonly popPositionIndex: number
  /** Of the row on show, and the milliseconds that it has had. */
  index: number
  interval: number
}

const NO_SQUARE = -1

/** Speech bubbles, each of which says the words of a group one after the other. */
export class PvePopWordControl implements BattlePart {
  static readonly getInstance = single(() => new PvePopWordControl())
  /** On the battle screen; over a piece. */
  static readonly POPWORD_TYPE_0 = 0
  static readonly POPWORD_TYPE_1 = 1

  /** By type. */
  private readonly pools = [UI_ItemPvePopWord, UI_ItemPvePopWord_guide].map(
    view => new ObjectPoolItemUtils<BubbleView>(view),
  )
  private readonly m_popWordList: Bubble[] = []

  /** Its tip is at a point of the stage. It takes the place of the bubble of the same square. */
  addPopWord(
    groupId: number,
    { x, y }: MapPoint,
    popType = 0,
    popPositionIndex = NO_SQUARE,
  ): BubbleView | undefined {
    const popGroup = PvePopWordTableDataUtils.getDataByGroup(groupId)
    if (!popGroup?.length) return
    if (popPositionIndex !== NO_SQUARE) this.updateSamePositon(popPositionIndex)
    const view = this.pools[popType].getObj()
    const bubble = { view, popGroup, popType, popPositionIndex, index: 0, interval: 0 }
    this.m_popWordList.push(bubble)
    PvePlayControl.getInstance().addToUITop(view)
    const tip = view.displayObject.parent!.globalToLocal(Point.create(x, y))
    view.x = Math.min(Math.max(tip.x - view.width / 2, 0), root.width - view.width)
    view.y = tip.y - view.height
    tip.recover()
    showPopWord(bubble)
    return view
  }

  refresh(elapsedMs: number): void {
    const bubbles = this.m_popWordList
    for (let i = bubbles.length - 1; i >= 0; i--) {
      const bubble = bubbles[i]
      const row = bubble.popGroup[bubble.index]
      bubble.interval += elapsedMs
      if (!row) this.removePopWord(bubble)
      else if (bubble.interval >= row.interval) {
        bubble.interval = 0
        if (++bubble.index < bubble.popGroup.length) showPopWord(bubble)
      }
    }
  }

  updateSamePositon(positionIndex: number): void {
    const bubble = this.m_popWordList.find(one => one.popPositionIndex === positionIndex)
    if (bubble) this.removePopWord(bubble)
  }

  destroy(): void {
    for (const bubble of [...this.m_popWordList]) this.removePopWord(bubble)
  }

  private removePopWord(bubble: Bubble): void {
    const { view } = bubble
    view.m_popWord.t_show.stop()
    view.m_popWord.t_hide.stop()
    view.displayObject.removeSelf()
    this.pools[bubble.popType].putObj(view)
    this.m_popWordList.splice(this.m_popWordList.indexOf(bubble), 1)
  }
}

/** The bubble pops up, and fades out as the row's time ends. */
function showPopWord({ view, popGroup, index }: Bubble): void {
  const { m_txt_word, t_show, t_hide } = view.m_popWord
  const row = popGroup[index]
  const restMs = Math.max(row.interval - t_show.duration - t_hide.duration, 0)
  m_txt_word.text = word(row.word)
  t_hide.stop()
  t_show.play(() => t_hide.play(null, 1, restMs / 1000))
}
