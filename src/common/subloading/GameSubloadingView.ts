import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { VOCDTime } from '@/common/cdmgr/VOCDTime'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { LayerControl } from '@/common/layers/LayerControl'
import { browser } from '@/engine/browser'
import { timer } from '@/engine/Timer'
import { GameConfig } from '@/globals/GameConfig'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ViewGameSubloading } from '@/guicode/viewuicode/game_subloading'
import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { type CurrentBattle, game } from '@/modules/utils/game'
import { LoadingTipsTableDataUtils } from '@/modules/utils/home'
import { PveCampaignByScoreTableDataUtils } from '@/modules/utils/PveCampaignByScoreTableDataUtils'
import { setting } from '@/modules/utils/setting'
import type { Component } from '@/uikit/Component'
import { root } from '@/uikit/root'
import { Relation } from '@/uikit/UIObject'
import { LogUtils } from '@/utils/LogUtils'

const COUNTDOWN = 'CD_BATTLE_LOADING_WAIT'
const CASTLE = '__dynamics/kesvo_loading.jpg'
export const DUEL = '__dynamics/jc_bj.jpg'
const OFFLINE = 0
/** Who has waited for so long may want the game's files loaded anew. */
const LONG_WAIT_MS = 10_000

/** Fills a card of the loading screen. */
export interface LoadingCard<View extends Component = Component> {
  initOnceWhenOnShow(view: View): void
  updateOnShow(): void
  updateOnHide(): void
}

/** The cards; the features of heroes and players put theirs here when they plug themselves in. */
export const loadingCards: {
  hero?: LoadingCard<UI_ViewGameSubloading['m_heroInfo']>
  players?: LoadingCard<UI_ViewGameSubloading['m_playerInfo']>
} = {}

/** The loading screen. */
export class GameSubloadingView {
  private readonly view = UI_ViewGameSubloading.createInstance()

  constructor() {
    const { view } = this
    view.relate(root, Relation.size)
    view.c_language.selectedIndex = LanguageContorl.getInstance().LanguageType
    view.c_state_channel.selectedIndex = GameConfig.getSubloadingIndex()
    view.m_progress_loading.max = 100
    view.m_txt_waitInfo.text = word('pve_fight_loading_wait')
    view.m_btn_cache.onClick(this, () => {
      LogUtils.log('清理缓存')
      PageGlobals.login_Fail_Back_To_Game()
    })
    GameCDControl.getInstance().on(COUNTDOWN, this, ({ leftSecond }: VOCDTime) => {
      view.m_txt_waitTime.text = leftSecond
    })
    loadingCards.hero?.initOnceWhenOnShow(view.m_heroInfo)
    loadingCards.players?.initOnceWhenOnShow(view.m_playerInfo)
  }

  /** From 0 to 1. */
  set progress(share: number) {
    this.view.m_progress_loading.value = Math.floor(share * 100)
  }

  show(isFight: boolean): void {
    const { view } = this
    GameCDControl.getInstance().pauseCd(COUNTDOWN)
    view.c_state_wait.page = 'loading'
    view.m_progress_loading.c_donghua.selectedIndex = GameConfig.getProgressBarAnimationByIndex()
    this.showBattle(isFight)
    if (!view.parent) {
      view.m_txt_info.text = randomTip()
      view.m_btn_cache.visible = false
      timer.once(LONG_WAIT_MS, this, this.offerCleaning)
    }
    this.cover()
  }

  cover(): void {
    LayerControl.getInstance().addToTopLayer(this.view)
  }

  showWaitOther(): void {
    const countdowns = GameCDControl.getInstance()
    countdowns.resumeCd(COUNTDOWN)
    countdowns.update(COUNTDOWN, waitSeconds())
    this.view.c_state_wait.page = 'waiting for the other player'
    // All files are there: cleaning would only throw the player out of the battle.
    timer.clear(this, this.offerCleaning)
    this.view.m_btn_cache.visible = false
  }

  hide(): void {
    this.view.t_fadeout.stop()
    this.view.removeFromParent()
    timer.clear(this, this.offerCleaning)
    loadingCards.hero?.updateOnHide()
    loadingCards.players?.updateOnHide()
  }

  /** Not on hosts that keep the files themselves. */
  private offerCleaning(): void {
    this.view.m_btn_cache.visible = !browser.isConchApp && !PageGlobals.isFbGame()
  }

  private showBattle(isFight: boolean): void {
    const { view } = this
    const battle = game.battle()
    const hasPlayers = isFight && !!battle && showsPlayers(battle)
    const { picture, hasHero } = hasPlayers
      ? { picture: battle.isBattleMod ? DUEL : CASTLE, hasHero: false }
      : sceneOf(battle)
    if (picture) view.m_loader_bgSwitch.url = picture
    view.c_showHeroInfo.pageIf('shown', hasHero && loadingCards.hero)
    view.c_showPlayerInfo.pageIf('shown', hasPlayers && loadingCards.players)
    if (hasPlayers) view.m_playerInfo.c_fight_type.selectedIndex = battle.typeMod
    if (hasHero) loadingCards.hero?.updateOnShow()
    if (hasPlayers) loadingCards.players?.updateOnShow()
  }
}

/** Whether the battle is one between players who have something to show. */
function showsPlayers(battle: CurrentBattle): boolean {
  const isPlain =
    battle.isRoreverResound ||
    battle.isGodVsDemon ||
    battle.isUnionBoss ||
    battle.isRoguelikeMod ||
    battle.isKingsLeague ||
    battle.isGuideMod
  const score = setting('fashionshow_open_maxscore')
  return !isPlain && battle.netMod !== OFFLINE && game.score() >= score
}

/** The picture behind, "" for the one that is there, and whether a hero is introduced before it. */
function sceneOf(battle: CurrentBattle | undefined): { picture: string; hasHero: boolean } {
  if (!battle || battle.isRoguelikeMod || battle.isMythicPlus) return { picture: CASTLE, hasHero: true }
  // Newcomers know it from the page on which they chose a name.
  if (battle.isGuideMod) return { picture: CASTLE, hasHero: true }
  // Only a match chooses a campaign.
  const campaign = game.match() && PveCampaignByScoreTableDataUtils.getCampaignTableData()
  return { picture: campaign?.loadImg ?? '', hasHero: campaign?.showHeroInfo !== 0 }
}

/** Before the login nobody's trophies are known, and the score is below all. */
const randomTip = (): string =>
  word(LoadingTipsTableDataUtils.getaRandomTipsTableData(Math.max(game.score(), 0)))

function waitSeconds(): number {
  const teams = game.match()?.getMatchData().arrayGroup ?? 0
  if (teams <= 0) return ConfigIntTableDataUtils.getBattleLoadingWaitTime()
  return setting('battle_loading_wait_init_arraygroup')
}
