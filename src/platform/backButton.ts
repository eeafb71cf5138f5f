import { SceneControl } from '@/common/scene/SceneControl'
import { browser } from '@/engine/browser'
import { hitTest } from '@/engine/hitTest'
import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { Component } from '@/uikit/Component'
import type { UIObject } from '@/uikit/UIObject'

/** The pointer's number for such a tap: no finger has it. */
const BACK = -1

/** What closes a view, declines a question or leaves a notice, the mildest first. Rewards have a row of buttons. */
const WAYS_OUT = [
  'btn_close',
  'btn_cancel',
  'btn_continue',
  'btn_ensure',
  'btn_confirm',
  'itemConfirmShare.btn_confirm',
  'btn_skip',
]

/** Before the game there is nothing to lose. */
const OUTSIDE: readonly number[] = [0, GameState.launch, GameState.serverChoice, GameState.developerLogin]

/** A phone's back button, or the swipe for it, closes what is on top. Only at home does it leave the game, after a word. */
export function hearBackButton(): void {
  browser.on('touch', undefined, () => OUTSIDE.includes(state()) || browser.holdBack())
  browser.on('back', undefined, goBack)
}

const state = (): number => GameStateControl.getInstance().getTypeStateCurrent()

function goBack(): void {
  if (OUTSIDE.includes(state())) browser.releaseBack()
  else if (!stage.pointer.isDown && !tapWhatCloses() && state() === GameState.home) goHome()
}

/** From the other tabs back to the first one, and from there out of the game. */
function goHome(): void {
  const isThere = SceneControl.getInstance().isCheckNoSceneOpened()
  const tab = HomeControl.getInstance().getButtonByType(HomeTab.home)
  if (!isThere) return void (tab && tap(tab.displayObject, 0.5))
  browser.releaseBack()
  hint('browser_back_again')
}

/** As a finger would: what is covered or locked now stays as it is. */
function tapWhatCloses(): boolean {
  const scenes = SceneControl.getInstance()
  const buttons = WAYS_OUT.flatMap(path =>
    scenes.scenes().flatMap(({ m_viewRender: view }) => (view && childAt(view, path)) ?? []),
  )
  return (
    buttons.some(({ displayObject }) => tap(displayObject, 0.5)) ||
    (!!scenes.mask && tap(scenes.mask.displayObject, 0))
  )
}

const childAt = (view: Component, path: string): UIObject | undefined =>
  path
    .split('.')
    .reduce<UIObject | undefined>(
      (at, name) => (at instanceof Component ? at.getChild(name) : undefined),
      view,
    )

/** Taps a thing, so far from its corner to the opposite one. False: something else lies there. */
function tap(thing: Sprite, share: number): boolean {
  const { x, y } = thing.localToGlobal(new Point(thing.width * share, thing.height * share))
  let hit = hitTest(stage, x, y)
  while (hit && hit !== thing) hit = hit.parent
  if (!hit) return false
  stage.pointer.down(x, y, BACK)
  stage.pointer.up(x, y, BACK, true)
  return true
}
