import { SceneControl } from '@/common/scene/SceneControl'
import { GameTimeControl } from '@/common/time/GameTimeControl'
import { GameConfig } from '@/globals/GameConfig'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { game } from '@/modules/utils/game'
import { HOUR_SECONDS } from '@/utils/localDay'
import { cidScenes } from './scenes'
import { VOCidTesting } from './vos/VOCidTesting'

const TIME_FANGCHENMI = 'TIME_FANGCHENMI'
const TIME_CONFIG = [1, 2, 3, 5].map(hours => hours * HOUR_SECONDS)
const ROLE_LEVEL = 8
const LAST_WARNING = 300

interface Notice {
  /** Seconds played today. */
  readonly at: number
  isAllowed(played: number): boolean
  show(played: number): void
}

const tell = (text: string): void => AlertControl.getInstance().alertOnlyText(text, AlertButtons.confirm)

function warn(text: string): void {
  tell(text)
  VOCidTesting.getInstance().m_isFangChenMi = true
}

function onlineSre(seconds: number): string {
  const minutes = Math.floor(seconds / 60)
  return seconds >= 2 * HOUR_SECONDS
    ? word('ant_hour', Math.floor(minutes / 60), minutes % 60)
    : word('ant_minute', minutes)
}

const hourly: readonly Notice[] = TIME_CONFIG.map((at, index) => ({
  at,
  isAllowed: () =>
    GameConfig.getIsOpenFangChenMi() &&
    game.level() >= ROLE_LEVEL &&
    GameStateControl.getInstance().getTypeStateCurrent() === GameState.home,
  show: () => tell(word(`fangchenmi_configArr${index}_str`)),
}))

/** The box would cover the board, while the rival plays on. */
const isFighting = (): boolean => GameStateControl.getInstance().isBusy

function sharesOf(total: number): Notice[] {
  const isAllowed = (): boolean => !isFighting()
  const show = (played: number): void => warn(word('ant_notice_1', onlineSre(played)))
  return [
    ...[1, 2].map(thirds => ({ at: Math.floor((total * thirds) / 3), isAllowed, show })),
    {
      at: total - LAST_WARNING,
      isAllowed: played => played < total && !isFighting(),
      // A notice that has waited for a battle's end comes later.
      show: played => warn(word('ant_notice_3', word('ant_minute', Math.ceil((total - played) / 60)))),
    },
  ]
}

/**
 * Reminds a minor of their time: at whole hours, at each third of what the day allows, and shortly before its end.
 * Whoever may play as long as they like isn't disturbed.
 */
export class PlayTimeNotices {
  /** Up to `seen`, in seconds played, the player knows. */
  private readonly role = perRole(() => ({ all: [] as Notice[], seen: Number.POSITIVE_INFINITY }))

  /** The server has told the seconds that were played today, and those that are left. */
  recieveServerData(isLimited: boolean, played: number, left: number): void {
    const { role } = this
    role.all = isLimited ? [...hourly, ...sharesOf(played + left)].sort((a, b) => a.at - b.at) : []
    // Notices that wait for a battle's end still come. Fewer seconds than before: a new day has begun.
    role.seen = Math.min(role.seen, played)
    if (!isLimited) return
    GameTimeControl.getInstance().on(TIME_FANGCHENMI, this, this.onSecond)
    GameTimeControl.getInstance().update(TIME_FANGCHENMI, played)
  }

  /** A notice waits behind another panel, and for the end of a battle. Of several that are due, the latest says it all. */
  private onSecond(): void {
    const { role } = this
    const played = GameTimeControl.getInstance().getContinueSecond(TIME_FANGCHENMI)
    const due = role.all.findLast(({ at, isAllowed }) => at > role.seen && at <= played && isAllowed(played))
    if (!due || isCovered()) return
    role.seen = due.at
    due.show(played)
  }
}

const isCovered = (): boolean =>
  AlertControl.getInstance().isOnStage ||
  SceneControl.getInstance()
    .scenes()
    .some(({ sceneId }) => sceneId === cidScenes.realName.id)
