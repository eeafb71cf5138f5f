import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { UI_ItemBraveTreasureNotice } from '@/guicode/viewuicode/activity_brave_treasure'
import { PartControl } from '@/modules/panels/PartControl'
import { setting } from '@/modules/utils/setting'
import { surround } from '@/utils/surround'
import { VoBraveTreasureControl } from './vos/VoBraveTreasureControl'

/** Tells who has won grand prizes, one after the other. After the last one it waits, and asks again. */
export class NoticeLine extends PartControl<UI_ItemBraveTreasureNotice> {
  constructor(
    view: UI_ItemBraveTreasureNotice,
    private readonly ask: () => void,
  ) {
    super(view)
  }

  override updateOnShow(): void {
    this.view.visible = false
    this.hear(VoBraveTreasureControl.getInstance(), 'NOTICES', this.tell)
    this.ask()
  }

  override updateOnHide(): void {
    this.view.t_hint.stop()
    timer.clearAll(this)
  }

  private tell([notice, ...rest]: readonly string[]): void {
    this.view.visible = !!notice
    if (!notice) {
      const ms = setting('activity_brave_treasure_hint_loop_delay_time')
      return void timer.once(ms, this, this.ask)
    }
    // A player's name may hold commas of its own.
    const comma = notice.lastIndexOf(',')
    const [player, prize] = [notice.slice(0, comma), notice.slice(comma + 1)]
    this.view.m_txt_hint.text = word('brave_treasure_txt_hint', player, word(prize))
    surround(this.view.m_txt_hint, this.view.m_img_pill, [24, 13])
    this.view.t_hint.play(() => this.tell(rest))
  }
}
