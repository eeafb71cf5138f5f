import { REPLACED } from '@/common/net/Frames'
import type { Closing } from '@/common/net/IDataReciever'
import { MessageManager } from '@/common/net/MessageManager'
import { type SocketClient, SocketType } from '@/common/net/SocketClient'
import { PanelControl } from '@/common/scene/PanelControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { browser } from '@/engine/browser'
import { clock } from '@/engine/clock'
import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewOffNet } from '@/guicode/viewuicode/off_net'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { PingControl } from '@/modules/ping/PingControl'
import { single } from '@/utils/single'
import { loginScenes } from './scenes'

/** A break that lasts longer is shown. Most are over by then, and the player has noticed nothing. */
const QUIET_MS = 6000
/** So long the panel says that it connects again before it offers the choice. */
const SEARCH_MS = 6000
/** Phones cut off pages that are hidden for longer, and some tell nobody: the connections only seem to be there. */
const HIDDEN_MS = 5000

/**
 * Brings the player back after a broken connection. Connections heal by themselves; this control shows it when that
 * takes long, and finds another way when the server has given the player up.
 */
export class ReconnectControl extends PanelControl<UI_ViewOffNet> {
  static readonly getInstance = single(() => new ReconnectControl(UI_ViewOffNet, loginScenes.offNet))

  /** Logs the same player in again, also in the middle of a battle. The login puts itself here. */
  logInAgain = (): void => this.jump_relogin()

  private readonly clients = Object.values(SocketType).map(type =>
    MessageManager.getInstance().getSocketByType(type),
  )

  private hiddenAt = Number.POSITIVE_INFINITY

  /** From now on, breaks are noticed. */
  watchLines(): void {
    for (const client of this.clients) {
      client.on('EVENT_BROKEN', this, this.onBroken)
      client.on('EVENT_HEALED', this, this.onWhole)
      client.on('EVENT_CLOSED', this, this.onWhole)
      client.on('EVENT_LOST', this, this.onLost, [client])
    }
    stage.on('visibilitychange', this, this.onVisibility)
    browser.on('online', this, this.onNetwork)
  }

  /** On: a dropped connection stays so, and the player is left at the login. The next login switches it off. */
  get isOffAutoReconnect(): boolean {
    return !this.clients[SocketType.logic].healing
  }
  set isOffAutoReconnect(off: boolean) {
    this.clients[SocketType.logic].healing = !off
  }

  /** Takes the game back to the login. */
  jump_relogin(): void {
    MessageManager.getInstance().closeSocket()
    const states = GameStateControl.getInstance()
    states.clearWhenResetGameToLogin()
    states.switchState(GameState.serverChoice)
  }

  /** A reply has not come for long: takes the connection up anew and shows it. */
  triggerOpenOffNetPanel(): void {
    MessageManager.getInstance().stopWaiting()
    this.clients[SocketType.logic].renew()
    this.open()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_reconnect.onClick(this, this.search)
    this.view.m_btn_login.onClick(this, this.jump_relogin)
  }

  override updateOnShow(): void {
    // A wait would take the taps that are meant for the panel.
    MessageManager.getInstance().overlay.hide()
    this.search()
  }

  override updateOnHide(): void {
    timer.clear(this, this.offerChoice)
    SceneControl.getInstance().isSpecialCannotRemoveByClickModal = false
  }

  private open(): void {
    timer.clear(this, this.open)
    if (!this.isOnStage) this.scene.showScene()
  }

  private search(): void {
    this.view.c_state.page = 'connecting again, buttons hidden'
    timer.once(SEARCH_MS, this, this.offerChoice)
    for (const client of this.clients) if (client.isBroken) client.renew()
  }

  private offerChoice(): void {
    this.view.c_state.page = 'choice'
  }

  private onBroken(): void {
    timer.once(QUIET_MS, this, this.open)
  }

  /** Connections often break while the page is hidden. Whoever comes back needn't see how they heal. */
  private onVisibility(): void {
    // Some devices count only the time in which they are awake; their date goes on.
    const now = clock.date()
    if (!stage.isVisible) this.hiddenAt = now
    else if (now - this.hiddenAt > HIDDEN_MS) {
      MessageManager.getInstance().doubtConnections()
      PingControl.getInstance().askNow()
    }
    if (stage.isVisible && this.clients.some(client => client.isBroken)) this.onBroken()
  }

  /** The device has a network again, perhaps another one: what went over the old one is dead. */
  private onNetwork(): void {
    for (const client of this.clients) client.renew()
  }

  private onWhole(): void {
    if (this.clients.some(client => client.isBroken)) return
    timer.clear(this, this.open)
    this.hideScene()
  }

  private onLost(client: SocketClient, { code, wasClean }: Closing): void {
    // The fight server closes when the fight is over.
    if (client.type === SocketType.fight && wasClean) return
    if (wasClean || this.isOffAutoReconnect) this.jump_relogin()
    else this.logInAgain()
    if (code !== REPLACED) return
    const text = word('off_net_elsewhere')
    AlertControl.getInstance().alertOnlyText(text, AlertButtons.confirm)
  }
}
