import { Countdowns, type Deadline } from '@/common/scene/Countdowns'
import { showRedPoint } from '@/common/scene/showRedPoint'
import { timer } from '@/engine/Timer'
import { tweens } from '@/engine/Tweens'
import { word } from '@/globals/word'
import { UI_ButtonHomeTimed } from '@/guicode/viewuicode/game_homepage'
import { type Changes, onChanges } from '@/modules/home/changes'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'
import { DAY_SECONDS } from '@/utils/localDay'
import { RandomUtils } from '@/utils/RandomUtils'
import { TimeUtils } from '@/utils/TimeUtils'
import { HomePageControl } from './HomePageControl'
import { HomeTurn, homeTurns } from './homeTurns'

/** Before the castle's gate, above the heroes' heads: where the left upper corner of each button may be in the scene. */
const LEFT = [205, 357, 281]
const AREA = { top: 262, width: 5, height: 8 }
/** On a short screen the entrances' names are in the way: there the buttons keep below them, but no lower than this. */
const LOWEST = 304
const NAMES = 75

export interface DriftingButton {
  /** 0 the daily red packet, 1 the single recharge, 2 the festival. */
  readonly area: 0 | 1 | 2
  readonly icon: string
  /** The key of the word below it. */
  readonly title: string
  wanted(): boolean
  open(): void
  /** It has one when its turn has come (`homeTurns`). */
  redPoint?(): boolean
  deadline?(): Deadline
  readonly changes?: Changes
}

/** The next button is near: from a day on only the days. */
const shortTime = (seconds: number) =>
  seconds < DAY_SECONDS
    ? TimeUtils.formater10(seconds)
    : TimeUtils.formaterTwoUnit(seconds - (seconds % DAY_SECONDS))

/** Some point before the gate. */
function somewhere(area: DriftingButton['area']): { x: number; y: number } {
  const { m_btn_area: entrances, m_item_scene: scene } = HomePageControl.getInstance().view
  const top = Math.min(LOWEST, Math.max(AREA.top, entrances.y + NAMES - scene.y))
  return {
    x: LEFT[area] + RandomUtils.randomMinMaxInt(0, AREA.width),
    y: top + RandomUtils.randomMinMaxInt(0, AREA.height),
  }
}

function viewOf({ area, icon, title, open }: DriftingButton): UI_ButtonHomeTimed {
  const view = UI_ButtonHomeTimed.createInstance()
  view.name = `drifting_${area}`
  view.icon = icon
  view.title = word(title)
  view.onClick(view, open)
  return Object.assign(view, somewhere(area))
}

function driftOn(view: UI_ButtonHomeTimed, { area }: DriftingButton, then: () => void): void {
  const target = somewhere(area)
  const way = Math.abs(target.x - view.x) + Math.abs(target.y - view.y)
  tweens.clearAll(view)
  tweens.to(view, target, (1 + way) * setting('activity_red_packet_tween_time'), 'linear', then)
}

/** Lets an event's button drift over the home page while it is wanted. */
export function addDriftingButton(button: DriftingButton): void {
  const page = HomePageControl.getInstance()
  const countdowns = new Countdowns()
  const isMyTurn = homeTurns.add(HomeTurn.drifting, () => button.wanted() && button.redPoint?.())
  let view: UI_ButtonHomeTimed | undefined

  function update(): void {
    countdowns.clear()
    if (!page.isOnStage || !button.wanted()) {
      view?.removeFromParent()
      return
    }
    view ??= viewOf(button)
    if (!view.parent) page.view.m_item_scene.addChild(view)
    showRedPoint(view, isMyTurn())
    countdowns.set(view.m_txt_time, button.deadline?.(), { format: shortTime })
    driftOn(view, button, update)
  }

  const changes: Changes = [
    [page, 'EVENT_SHOW'],
    [homeTurns, 'TURN_CHANGE'],
    [MeControl.getInstance(), 'RESORCE_CHANGE'],
    ...(button.changes ?? []),
  ]
  onChanges(changes, () => timer.atFrameEnd(button, update))
}
