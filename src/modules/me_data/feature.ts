/*
 * Ties the player's own data, held by the one MeControl, to the rest of the game. plugIn
 * subscribes to events, hands TimeUtils and game the functions through which they reach that data,
 * and registers the handlers for server messages. The larger sets of handlers come from
 * roleReplies, the reports to hosts from hostReports.
 */
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { SubloadingConfig } from '@/modules/home/control/SubloadingConfig'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { RecieveGMopenAdvertTick } from '@/modules/protocol/gmopenadverttick'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveMatch } from '@/modules/protocol/match'
import { RecieveRole } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { TimeUtils } from '@/utils/TimeUtils'
import { reportAttribute, reportRoleId } from './hostReports'
import { MeControl } from './MeControl'
import { fightReplies, roleReplies } from './roleReplies'

export function plugIn(): void {
  const me = MeControl.getInstance()

  GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', me, SubloadingConfig.stopWaiting)
  VOItemControl.getInstance().on('ITEM_CHANGE', me, me.__itemUpdate_changeHandler)
  me.on('RESORCE_CHANGE', undefined, reportAttribute)

  // Functions instead of values, so that each call reads voRole as it stands then, also after a
  // later sync.
  TimeUtils.roleCreatTime = () => me.voRole.roleCreatTime
  game.score = () => me.voRole.score
  game.level = () => me.voRole.level
  // With no table row to be had, the highest grade counts as 0.
  game.maxGrade = () => me.getMaxGradeTableData()?.grade ?? 0
  game.guidePlanID = () => me.voRole.guidePlanID
  game.clientData = key => me.getClintDataByType(key)
  game.setClientData = (key, value) => me.setClintData(key, value)

  RecieveLogin.handle({
    __sc__p_role_roleenterlogic: () => SubloadingConfig.show(),
    __sc__p_role_synroledata(data) {
      SubloadingConfig.stopWaiting()
      me.recieveRoleSelfSync(data)
      // Reads the id from voRole, so it has to come after the sync data has been handed over.
      reportRoleId()
    },
    // With 0 there is a battle to go back to, which the battle sees to.
    __sc__p_role_fight_reconnect({ ret }) {
      if (ret) SubloadingHome.show()
    },
  })
  RecieveRole.handle(roleReplies)
  RecieveMatch.handle(fightReplies)
  RecieveGMopenAdvertTick.handle({
    __sc__p_role_onoffdatainfo({ OnOffData }) {
      me.gmOnOffMap = OnOffData
    },
  })
}
