import { SceneControl } from '@/common/scene/SceneControl'
import { SceneId } from '@/common/scene/sceneKinds'
import { stage } from '@/engine/Stage'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { go } from '@/modules/utils/go'
import { dayOf, now, startOf } from '../../server/time'
import { lookAt } from './lookAt'
import type { NodeGame } from './startGame'
import { targetsIn } from './targets'

/** Countdowns, and what others reach meanwhile. Days count: after midnight there is one less. */
const RUNNING = /\d+:\d+(:\d+)?|(\d+ ?(小时|时|分钟|分|秒))+|(?<=score ).*/g
/** What moves by itself, with all that lies on it. */
const RESTLESS = /^ *(list_activitys|board|mark_new|img_point|ItemPopUpWindow|txt_beless_tips|txt_wait)\b/
/** Buttons that lead away, begin a battle, open the host's till or take a prize, which is there only once. */
const LEADS_AWAY =
  /Mask|close|back|return|cancel|left$|right$|entrance_|event_\d|panel_button|btn_(begin|play|pvp|match|get|free|ad|receive|buy)/
/**
 * The page has closed with its event, a button has paid, or goods were asked about that say by themselves when they are
 * gone.
 */
const GONE = ['ViewHomePage', 'ViewOpenCompensateRewardInfo', 'ViewOpenBoxShow', 'ViewMallBuy']

/** Enough to know what it is about. */
const SHOWN_LINES = 6

function onlyIn(lines: readonly string[], others: readonly string[], sign: string): string[] {
  const own = lines.filter(line => !others.includes(line))
  const more = own.length - SHOWN_LINES
  return [...own.slice(0, SHOWN_LINES), ...(more > 0 ? [`and ${more} more`] : [])].map(
    line => `  ${sign} ${line}`,
  )
}

/** A veteran who leaves pages open over midnight. Each must then show what it shows after a new login. */
export class Stayer {
  private readonly visited = new Set<string>()

  constructor(private readonly game: NodeGame) {}

  /**
   * A page, which `open` shows; at later visits a panel behind one of its buttons, each time another. Gives what only
   * the page that stayed open shows, with a minus, and what only the new one does.
   */
  async stay(open: () => unknown): Promise<string[]> {
    await this.sleepUntil(60)
    await this.arrive(open)
    const button = await this.chooseButton(open)
    const opened = SceneControl.getInstance().getLastScene()
    await this.sleepUntil(2)
    await this.game.wait(6000)
    const stayed = this.look()
    if (stayed.some(line => GONE.includes(line))) return []
    // A question may have ended with the day.
    const isBehindButton = button && opened === SceneControl.getInstance().getLastScene()

    // A notice would stay over the login.
    AlertControl.getInstance().hideUI()
    go.login()
    await this.game.tap('btn_begin')
    await this.game.see('ViewGameHome')
    await this.game.reachHome()
    await this.game.wait(1500)
    await this.arrive(open)
    if (isBehindButton && !(await this.tap(button))) return [`${button} is gone, but what it opened is not.`]
    await this.game.wait(4000)
    const anew = this.look()
    // Rows share their names, and another day may have put another one there.
    if (anew[0] !== stayed[0]) return []
    const differences = [...onlyIn(stayed, anew, '-'), ...onlyIn(anew, stayed, '+')]
    return differences.length ? [button || stayed[0], ...differences] : []
  }

  private sleepUntil(secondsBeforeMidnight: number): Promise<void> {
    return this.game.hide(Math.max(0, startOf(dayOf() + 1) - now() - secondsBeforeMidnight) * 1000)
  }

  private async arrive(open: () => unknown): Promise<void> {
    const scenes = SceneControl.getInstance()
    // One greeting follows the other.
    for (let tries = 0; tries < 15 && (!tries || !scenes.isCheckNoSceneOpened()); tries++) {
      for (const { sceneId } of scenes.scenes())
        if (sceneId !== SceneId.homePage) scenes.popSceneByID(sceneId)
      go.homeTab(HomeTab.home)
      await this.game.wait(600)
    }
    await open()
    await this.game.wait(1500)
  }

  /** Nothing for the page itself. A button that opens no panel is passed over. */
  private async chooseButton(open: () => unknown): Promise<string> {
    const page = this.look()
      .filter(line => line.startsWith('View'))
      .join()
    const paths = targetsIn(stage, '').map(({ path }) => path)
    for (const path of ['', ...paths.filter(each => !LEADS_AWAY.test(each))]) {
      if (this.visited.has(page + path)) continue
      this.visited.add(page + path)
      if (!path) return path
      const before = SceneControl.getInstance().getLastScene()
      await this.tap(path)
      if (SceneControl.getInstance().getLastScene() !== before) return path
      await this.arrive(open)
    }
    return ''
  }

  private async tap(path: string): Promise<boolean> {
    const target = targetsIn(stage, '').find(each => each.path === path)
    if (target) await this.game.tap(target.at)
    await this.game.wait(1500)
    return !!target
  }

  /** All names and texts of the open pages; of home's only if it is alone. */
  private look(): string[] {
    const scenes = SceneControl.getInstance().scenes()
    let restless = Number.POSITIVE_INFINITY
    return scenes
      .filter(({ sceneId }) => sceneId !== SceneId.homePage || scenes.length === 1)
      .flatMap(({ m_viewRender: view }) => lookAt(view.displayObject).screen().split('\n'))
      .filter(line => {
        const depth = line.search(/\S/)
        if (depth <= restless) restless = RESTLESS.test(line) ? depth : Number.POSITIVE_INFINITY
        return restless === Number.POSITIVE_INFINITY
      })
      .map(line => line.trim().replace(RUNNING, '…'))
  }
}
