import { panelSteps } from '../play/panelSteps'
import type { Tour } from '../play/Tour'

export default (async (game, station) => {
  const { close } = panelSteps(game, station)
  const visit = async (button: string, view: string) => {
    await game.tap('btn_setting')
    await game.tap(`list_menu > btn_${button}`)
    await station(button, view)
  }
  const visitFrom = async (button: string, view: string) => {
    await game.tap(`btn_${button}`)
    await station(button, view)
    await close(view)
  }

  await game.tap('btn_setting')
  await station('menu', 'ViewSettingMain')
  await close('ViewSettingMain')
  await visit('notice', 'ViewNoticeMain')
  await game.tap('tab_heroes')
  await station('heroes')
  await close('ViewNoticeMain')
  await visit('log', 'ViewUpdateLog')
  await close('ViewUpdateLog')
  await visit('game_stuck', 'ViewGameStuck')
  await close('ViewGameStuck')
  await visit('fightGuide', 'ViewHowToWin')
  await visitFrom('guide', 'ViewFightGuide')
  await close('ViewHowToWin')
  await visit('setting', 'ViewSetting')
  await visitFrom('exchange', 'ViewSettingExchange')
  await visitFrom('destory_account', 'ViewDestoryAccount')
}) satisfies Tour
