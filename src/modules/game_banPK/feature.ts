/*
 * Ties the server's messages about a ban-pick room to the stored room and its screen. A login that
 * reports a room sends a reconnect request. Its reply brings the match data, and only then is the
 * room's state asked for. Each state that arrives is stored and, at home, passed on to the screen.
 * A match request refused because a fight is not over leads back into the open room.
 */
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { RecieveBanPK, SendBanPK } from '@/modules/protocol/banpk'
import { RecieveLogin } from '@/modules/protocol/login'
import { MatchRefusal, RecieveMatch } from '@/modules/protocol/match'
import { reopenBanPick, withBanPick } from './banPickWays'
import { VOBanPKControl } from './vos/VOBanPKControl'

const isAtHome = (): boolean => GameStateControl.getInstance().getTypeStateCurrent() === GameState.home
const askForRoom = (): void => void SendBanPK.__cs__p_banpick_client_reconnect({})

export function plugIn(): void {
  const store = VOBanPKControl.getInstance()
  // Whatever battle was asked for, from whichever page: this one comes first.
  const leadBack = ({ errorcode }: { errorcode: number }): void => {
    if (errorcode === MatchRefusal.fightNotOver) reopenBanPick()
  }
  RecieveMatch.handle({
    __sc__p_match_fight: leadBack,
    __sc__p_match_duel_fight: leadBack,
    __sc__p_match_roguelike_fight: leadBack,
  })
  RecieveLogin.handle({
    __sc__p_role_synroledata({ bCheckBanPickRoom }) {
      if (bCheckBanPickRoom) HomePageControl.getInstance().insteadOfPopUps(askForRoom)
    },
  })
  RecieveBanPK.handle({
    __sc__p_banpick_client_syncdata(room) {
      store.updateServiceData(room)
      // Away from home the store is still brought up to date, but the screen neither opens nor
      // closes.
      if (isAtHome()) withBanPick(({ BanPKMainControl }) => BanPKMainControl.getInstance().followRoom())
    },
    __sc__p_banpick_client_reconnect: confirmed(meeting => {
      // This empties the room and the own pick, so it has to come before the sync whose reply
      // fills the room again.
      store.updateMatchData(meeting)
      SendBanPK.__cs__p_banpick_client_syncdata({})
    }),
    __sc__p_banpick_client_ban_hero: confirmed(),
    __sc__p_banpick_client_pick_hero(reply) {
      // Takes back what lock() set before sending, so that the slots can be changed and sent
      // again.
      if (isRefused(reply)) store.isPickSent = false
    },
  })
}
