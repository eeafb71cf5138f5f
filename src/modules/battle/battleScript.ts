/*
 * Joins the battle to the rest of the game. `getReady` builds the one battle state on first use,
 * registers it with the game's states, fills the hooks of `outside`, `show` and `parts`, and lets
 * each found `inBattle.ts` plug itself in. `enterGame` then runs for every battle: it clears the
 * last one, lets the plugs prepare, and marks the state as prepared if `PveControl` accepts the
 * setup. The exports are what other scripts reach of the battle.
 */
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { LoginControl } from '@/modules/login/LoginControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import type { BattlePlug } from './BattlePlug'
import type { BattleSetup } from './base/BattleSetup'
import { PveControl } from './base/PveControl'
import { BattleFrames } from './base/render/BattleFrames'
import { BattleScreen } from './base/render/BattleScreen'
import { outside } from './base/seams/outside'
import { parts } from './base/seams/parts'
import { show } from './base/seams/show'
import { SubloadingPve } from './loading/SubloadingPve'
import { StateGameBattle } from './StateGameBattle'

export { BattleLoop } from './base/BattleLoop'
export { PveMonsterControl } from './base/monster/PveMonsterControl'
export { PveWaveControl } from './base/PveWaveControl'
// For whoever looks into a running battle: a console, or a test.
export { PvePlayerSkillControl } from './base/playerskill/PvePlayerSkillControl'
export { hashOfBattle } from './base/record/hashOfBattle'
export { PlayerActions } from './base/record/PlayerActions'
export { hud } from './base/seams/hud'
export { PveTowerControl } from './base/tower/PveTowerControl'
export { PveTweenControl } from './base/tween/PveTweenControl'
export { VOPveControl } from './base/vos/VOPveControl'
export { VOPveReportControl } from './base/vos/VOPveReportControl'
export { EquipOffer } from './battle_pve/equip/EquipOffer'
export { filesAhead } from './loading/filesAhead'
export { outside, PveControl }
/** Outlines, selection marks and cheats, for the console of `npm run dev`. The build leaves them out. */
export const debugTools = import.meta.env.DEV ? () => import('./debugTools') : undefined

/** The battle with all that shows it: a script of its own, which `enterBattle` fetches. */
const plugs = Object.values(import.meta.glob<BattlePlug>('../**/inBattle.ts', { eager: true }))

let plugged: StateGameBattle | undefined

export function getReady(): StateGameBattle {
  // Plugging in happens once, since a second run would register the state and its listener again.
  plugged ??= plugIn()
  return plugged
}

export function enterGame(setup: BattleSetup): void {
  // This comes before `outside` is asked anything, because plugging in is what sets `isInBattle`
  // and `isAutoPve` here.
  const state = getReady()
  // What is left of the last battle must go before the next one is prepared.
  if (!outside.isAutoPve()) state.leave()
  for (const plug of plugs) plug.prepare?.()
  // If the setup is refused, `isPrepared` is left as it was.
  if (PveControl.getInstance().enterGame(setup)) state.isPrepared = true
}

function plugIn(): StateGameBattle {
  const states = GameStateControl.getInstance()
  const frames = BattleFrames.getInstance()
  const frameTick = TweenControl.getInstance()
  const battle = new StateGameBattle(plugs)
  states.add(GameState.battle, battle)
  states.on('EVENT_WHEN_SWITCH', battle, battle.onSwitch)

  outside.loadBattle = isOnline =>
    SubloadingPve.show(isOnline || VOGameMatchControl.getInstance().isMoreBattleArray(), plugs)
  outside.goHome = SubloadingHome.show
  outside.isInBattle = () => states.getTypeStateCurrent() === GameState.battle
  // The login's answer counts only while the battle state is the current one; elsewhere this is
  // false.
  outside.isAutoPve = () => outside.isInBattle() && LoginControl.getInstance().isAutoPve()
  outside.stopDelayRefreshData = () => MeControl.getInstance().stopDelayRefreshData()
  outside.joinFrameTick = ticker => frames.start(ticker)
  outside.leaveFrameTick = () => frames.stop()
  outside.stopFrameTick = () => frameTick.stop()
  outside.resumeFrameTick = () => frameTick.resume()
  outside.setFrameTickSpeed = speed => frameTick.speedChange(speed)
  // The screen is looked up at each call, so plugging in doesn't create it, unlike the frame
  // controls above, which are fetched once.
  show.shake = (count, delayMs) => BattleScreen.getInstance().shake(count, delayMs)
  show.clearMap = () => BattleScreen.getInstance().m_viewPveContainer.clearMap()
  parts.resources = { destroy: SubloadingPve.clearResource }

  // The plugs come last, so that they find the state registered and the hooks already set.
  for (const plug of plugs) plug.plugIn()
  return battle
}
