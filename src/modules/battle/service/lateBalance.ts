import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { showRewards } from '@/modules/gameItems/showRewards'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { leagueCoins } from '@/modules/leagues/leagueCoins'
import { LoginControl } from '@/modules/login/LoginControl'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { FIGHT_RULES, FightType } from '../base/fightTypes'
import { paidPrize } from '../public_ui/end_parts/prizeMedals'
import { VOPvpEndControl } from '../public_ui/vos/VOPvpEndControl'

// A balance that finds no battle to end: the page was reloaded, or the player had to log in again meanwhile.

const WITH_COINS: readonly number[] = [FightType.goldLeague, FightType.kingsLeague]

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
    HomeControl.getInstance().once('EVENT_ARRIVED', undefined, tell, [balance])
  if (!isOnItsWay) return
  match.destroy()
  SubloadingHome.show()
}

/** A player who finds trophies missing has to read why: a hint might pass unseen. */
function tell(balance: PTCL_S_Role_FightBalance): void {
  const { type, isNormalFinish, bWin, round, roguelike } = balance
  // A race against the clock can be lost like a duel.
  const isShared = FIGHT_RULES[type]?.mode === 'cooperation' && type !== FightType.mythicPlus
  const why = isNormalFinish ? 'match_battle_lost' : 'match_battle_left'
  const prize = prizeOf(balance)
  const showPrize = (): void => void (prize.length && showRewards(prize))
  if (bWin) hint('match_battle_won')
  else if (roguelike.size && !isNormalFinish) hint('pve_fight_giveup_login')
  else if (isShared && isNormalFinish) hint(round ? 'match_battle_wave' : 'match_battle_over', round)
  else {
    // Behind the bad news, the prize would congratulate.
    AlertControl.getInstance().alertOnlyText(word(why), AlertButtons.confirm, showPrize)
    return
  }
  showPrize()
}

/** Those that don't fly to the resource bar by themselves. */
function prizeOf({ type, bWin, ...of }: PTCL_S_Role_FightBalance): readonly Drop[] {
  if (type === FightType.cooperation) return []
  const sides = [...of.foreverResound.values, ...of.godDemon.values].map(each =>
    bWin ? each.winner : each.loser,
  )
  // Arenas and friends' duels name their prize as the ladder does, where what is won flies.
  const duels = of.battle.values.flatMap(({ winner, loster }) =>
    type !== FightType.ladder ? winner : bWin ? [] : loster,
  )
  const entries = [
    ...[of.coopration, of.sociatyWar, of.bossRewardOrder],
    ...[of.huntingMatch, of.kingsLeague, of.roguelike],
  ]
  const prize = [...sides, ...duels, ...entries.flatMap(({ values }) => [...values])].flatMap(
    ({ prize }) => prize,
  )
  const coins = WITH_COINS.includes(type) ? leagueCoins(bWin) : []
  return [...coins, ...paidPrize(type, prize)]
}
