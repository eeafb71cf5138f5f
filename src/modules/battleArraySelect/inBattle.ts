import type { SubloadItem } from '@/common/subloading/ISubloading'
import { outside } from '@/modules/battle/base/seams/outside'
import { parts } from '@/modules/battle/base/seams/parts'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import { BattleFiles } from '@/modules/battle/loading/BattleFiles'
import { PvpEndBattleArrayGroupControl } from '@/modules/battle/public_ui/panel_pvp_end_battleArrayGroup/PvpEndBattleArrayGroupControl'
import { playersOf } from '@/modules/gameMatch/battleSetupOf'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { RecieveFight } from '@/modules/protocol/fight'
import { BattleArrayGroupSelectMainControl } from './panel_battleArray_select/BattleArrayGroupSelectMainControl'
import { VOBattleArraySelectControl } from './vos/VOBattleArraySelectControl'

export function plugIn(): void {
  const store = VOBattleArraySelectControl.getInstance()
  const choice = BattleArrayGroupSelectMainControl.getInstance()
  const roundEnd = PvpEndBattleArrayGroupControl.getInstance()

  parts.arraySelect = { destroy: () => store.destroy() }
  outside.showArraySelect = () => {
    // While a battle is being restored, none of its scenes are kept. Between two rounds there is nothing to restore.
    VOPveControl.getInstance().isReconnectBattle = false
    MeControl.getInstance().stopDelayRefreshData()
    roundEnd.hideScene()
    choice.scene.showScene()
  }

  RecieveFight.handle({
    __sc__p_fight_fightselectbattlearraystart(data) {
      choice.reopen()
      store.update(data)
    },
    __sc__p_fight_fightbattlearraydatasync: data => store.update(data),
    // The sync of the data shows the locked team, also when the server has chosen in the player's place. After a refusal
    // the player may choose again.
    __sc__p_fight_fightselectcurrentgroup({ errorcode }) {
      if (errorcode) choice.reopen()
    },
    __sc__p_fight_fightsingleend(end) {
      choice.hideScene()
      if (outside.isInBattle()) roundEnd.showPvpEndShow(end)
    },
  })
}

/** No round waits for files: those of every team come at the start. The players are left with their first. */
export function files(): SubloadItem[] {
  const match = VOGameMatchControl.getInstance()
  const battle = VOPveControl.getInstance()
  const wanted = new BattleFiles()
  if (!match.isMoreBattleArray()) return []
  for (const arrayID of match.getRoleMap().values[0].battleArray.keys.toReversed()) {
    battle.resetPlayerInfo(playersOf(camp => match.getRoleAbstract(camp).battleArray.getObj(arrayID)))
    for (const hero of battle.getBattleAllHeroList()) wanted.addHero(hero)
  }
  return wanted.list
}
