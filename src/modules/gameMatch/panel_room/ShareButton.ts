import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { ViewControl } from '@/common/scene/ViewControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import type { UI_ButtonShareRoom } from '@/guicode/viewuicode/game_match'
import { hint } from '@/modules/hint/hint'
import type { Component } from '@/uikit/Component'

export const ShareCD = { chat: 'CD_SHARE_ROOM_FIGHT_CHAT', friends: 'CD_SHARE_ROOM_FIGHT_WX' } as const

const REST_SECONDS = 20

/** A button that shares a room, and then rests. The rest outlasts its panel. */
export class ShareButton {
  constructor(
    private readonly host: ViewControl<Component>,
    private readonly view: UI_ButtonShareRoom,
    private readonly cd: string,
    tooSoon: WordKey,
    /** False if nothing was shared. */
    share: () => boolean,
  ) {
    view.onClick(this, () => {
      if (this.secondsLeft) hint(tooSoon)
      else if (share()) GameCDControl.getInstance().update(cd, REST_SECONDS)
      host.redraw()
    })
  }

  draw(): void {
    const { host, view } = this
    view.c_countdown.pageIf('counting down', this.secondsLeft)
    host.countdown(view.m_txt_time, this.cd, {
      format: seconds => word('timeUtils_seconds', seconds),
      ended: () => host.redraw(),
    })
  }

  private get secondsLeft(): number {
    return GameCDControl.getInstance().getLeftSecond(this.cd)
  }
}
