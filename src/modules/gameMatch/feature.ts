import { AssetControl } from '@/common/assets/AssetControl'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { onDemand } from '@/common/subloading/onDemand'
import { AT_ONCE, LIKELY } from '@/engine/Loader'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { FightType } from '@/modules/battle/base/fightTypes'
import { battleScreens, expectBattleWhenIdle } from '@/modules/battle/enterBattle'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { VOGuardQuestionControl } from '@/modules/guard_question/VOGuardQuestionControl'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { RecieveLogin } from '@/modules/protocol/login'
import { match, RecieveMatch } from '@/modules/protocol/match'
import { RecieveRole } from '@/modules/protocol/role'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { type CurrentMatch, game } from '@/modules/utils/game'
import { ownHeroes } from './ownHeroes'
import { isEncouragementLeft } from './panel_matching/encourage'
import type { MatchingControl } from './panel_matching/MatchingControl'
import { fetchSelectMatch } from './panel_matching/selectWays'
import { VOGameMatchControl } from './vos/VOGameMatchControl'

// The server's messages open no panel.
const withScript = onDemand(() => import('./panel_matching/MatchingControl'), { isUnasked: true })
const withMatching = (use: (matching: MatchingControl) => void): void =>
  withScript(({ MatchingControl }) => use(MatchingControl.getInstance()))
const endSearch = (): void => withMatching(matching => matching.endSearch())

export function plugIn(): void {
  const store = VOGameMatchControl.getInstance()
  const logic = MessageManager.getInstance().getSocketByType(SocketType.logic)

  game.match = () => (store.getMatchData() ? (store as CurrentMatch) : undefined)
  HomePageControl.getInstance().setVersus({
    start() {
      // The panel is fetched while the server still answers the question.
      fetchSelectMatch(AT_ONCE)
      VOGuardQuestionControl.getInstance().requestGuardQuestion(FightType.ladder)
    },
    update: button =>
      button.c_encourage.pageIf('nothing', !isEncouragementLeft() || !VideoAdControl.getInstance().isReady),
    changes: [[MeControl.getInstance(), 'INFORMATION_CHANGE']],
  })
  const home = HomeControl.getInstance()
  // Most players come home to battle. The script is first: it tells what else the heroes need.
  home.once('EVENT_ARRIVED', store, () => expectBattleWhenIdle(ownHeroes()))
  home.on('EVENT_ARRIVED', store, () => AssetControl.getInstance().fetchAhead(battleScreens(), LIKELY))
  // Where the player was here before, the line is idle while they log in.
  GameStateControl.getInstance().on('EVENT_WHEN_SWITCH', store, (state: number) => {
    if (state === GameState.launch && !VOServeControl.getInstance().isNewcomer) fetchSelectMatch()
  })
  RecieveRole.handle({
    __sc__p_role_addencouragenum: confirmed('versus_encouraged'),
    __sc__p_role_setfightspeed: confirmed(),
  })

  RecieveMatch.handle({
    // `roleReplies` tells the player why.
    __sc__p_match_fight({ errorcode }) {
      if (errorcode) endSearch()
    },
    // A player who is too late gets their match.
    __sc__p_match_cancel({ errorcode }) {
      if (!errorcode) endSearch()
    },
    __sc__p_match_result: result => withMatching(matching => matching.recieveMatch_result(result)),
    __sc__p_match_banpick: result => withMatching(matching => matching.recieveMatch_banpick(result)),
  })
  RecieveLogin.handle({
    __sc__p_role_fight_reconnect(message) {
      if (message.ret) return
      store.updataByReconnect(message)
      withMatching(matching => matching.enterGame())
    },
  })
  logic.on('EVENT_REFUSED', store, (id: number) => {
    if (id !== match.Match_Fight.id) return
    hint('match_fight_fail')
    endSearch()
  })
}
