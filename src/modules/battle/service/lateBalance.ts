import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HintControl } from '@/modules/hint/HintControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { LoginControl } from '@/modules/login/LoginControl'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { FightType } from '../base/fightTypes'
import { VOPvpEndControl } from '../public_ui/vos/VOPvpEndControl'

// A balance that finds no battle to end: the page was reloaded, or the player had to log in again meanwhile.

const state = (): number => GameStateControl.getInstance().getTypeStateCurrent()

export const isBalanceLate = (): boolean =>
  state() !== GameState.battle || LoginControl.getInstance().isAutoPve()

export function takeLateBalance(balance: PTCL_S_Role_FightBalance): void {
  const match = VOGameMatchControl.getInstance()
  // A login leads home by itself.
  const isOnItsWay = !!match.getMatchData() && !LoginControl.getInstance().isAutoPve()
  VOPvpEndControl.getInstance().checkRewardList(balance)
  if (state() === GameState.home && !isOnItsWay) tell(balance)
  // A level of the tutorial that was left costs nothing.
  else if (balance.type !== FightType.guide)
    HomeControl.getInstance().once(HomeControl.EVENT_ARRIVED, undefined, tell, [balance])
  if (!isOnItsWay) return
  match.destroy()
  SubloadingHome.show()
}

/** A player who finds trophies missing has to read why: a hint might pass unseen. */
function tell({ isNormalFinish, bWin, roguelike }: PTCL_S_Role_FightBalance): void {
  const left = word('match_battle_left')
  if (roguelike.size && !isNormalFinish) HintControl.getInstance().hint('pve_fight_giveup_login')
  else if (isNormalFinish || bWin)
    HintControl.getInstance().hint(bWin ? 'match_battle_won' : 'match_battle_lost')
  else AlertControl.getInstance().alertOnlyText(left, AlertButtons.confirm)
}
