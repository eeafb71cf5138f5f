import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { FightType } from '@/modules/battle/base/fightTypes'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { RecieveIOSDestoryAccount } from '@/modules/protocol/iosdestoryaccount'
import { VORedPointClientControl } from '@/modules/redpoint/VORedPointClientControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { setting } from '@/modules/utils/setting'
import { checkRedPointIsShow } from './panel_game_stuck/advice'
import { VoDestoryAccountControl } from './panel_setting/panel_destory_account/vos/VoDestoryAccountControl'
import { VoAssistBattleControl } from './panel_setting/vos/VoAssistBattleControl'
import { settingScenes } from './scenes'

const withMenu = onDemand(() => import('./panel_settingMain/SettingMainControl'))
const openAdvice = panelOnDemand(() => import('./panel_how_to_win/HowToWinControl'), 'HowToWinControl')
const withDeletion = onDemand(() => import('./panel_setting/panel_destory_account/DestoryAccountControl'))

export function plugIn(): void {
  const assistant = VoAssistBattleControl.getInstance()
  const deletion = VoDestoryAccountControl.getInstance()
  go.settings = () =>
    withMenu(({ SettingMainControl }) => SettingMainControl.getInstance().scene.showPopView(undefined))
  HomeControl.getInstance().on('EVENT_ARRIVED', settingScenes, () =>
    withMenu.whenIdle(({ SettingMainControl }) => SettingMainControl.getInstance()),
  )
  game.assitBattleOpenState = () => assistant.assitBattleOpenState
  MeControl.getInstance().on('RESORCE_CHANGE', assistant, assistant.followScore)
  const news = VORedPointClientControl.getInstance()
  news.addSettingNews(checkRedPointIsShow, [[game.taskEvents, 'TASK_CHANGE']])
  news.addSettingNews(() => PageGlobals.hasSupport() && PageGlobals.getSupportNum() > 0)
  tellPage({ supportNumCallback: () => news.event('SETTING_NEWS') })

  PopSceneControl.getInstance().add(PopType.howToWin, {
    scene: settingScenes.howToWin,
    isDue: needsAdvice,
    open() {
      game.setClientData(ClientSlot.advisedHowToWin, 1)
      openAdvice()
    },
  })
  PopSceneControl.getInstance().add(PopType.accountDeletion, {
    scene: settingScenes.deletion,
    isDue: () => deletion.popCondition(),
    open: () =>
      withDeletion(({ DestoryAccountControl, DeletionPage }) =>
        DestoryAccountControl.getInstance().OpenViewByType(DeletionPage.waiting),
      ),
  })

  RecieveIOSDestoryAccount.handle({
    __sc__p_role_cancelaccount: confirmed(() => deletion.responseDestoryAccount()),
    __sc__p_role_removecancelaccount: confirmed(() => deletion.responseRemoveCancleAccount()),
    __sc__p_role_cancelaccountlogout: () => deletion.responseCancelAccountLogout(),
  })
}

/** A beginner who keeps losing. */
function needsAdvice(): boolean {
  const defeats = MeControl.getInstance().getFightData(FightType.ladder)?.seriesLostNum ?? 0
  return (
    !game.clientData(ClientSlot.advisedHowToWin) &&
    defeats >= setting('how_to_win_after_defeats') &&
    game.score() < setting('setting_assit_battle_open_max')
  )
}
