import { browser } from '@/engine/browser'
import { isOverseas, PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { UI_ViewPvpEnd } from '@/guicode/viewuicode/game_pve'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl, ShareAction } from '@/modules/platform_sdk/PlatformSdkControl'
import { SHARE_TASKS, type ShareScreen } from '@/modules/platform_sdk/shareScreens'
import { showSharePrize } from '@/modules/platform_sdk/showSharePrize'
import { SendRole } from '@/modules/protocol/role'
import { ShareControl } from '@/modules/share/ShareControl'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { setting } from '@/modules/utils/setting'
import { FightType } from '../../base/fightTypes'
import { boast, STREAK_SHARE, streakBrag } from '../end_parts/boast'

/** By which hosts count it, and its row of the share table. */
const FIRST_WIN = 11
const LEAST_STREAK = 6

const today = () => MeControl.getInstance().voRole.information
/** The prize for sharing the day's first win has been neither taken nor declined. */
const isFirstWinOpen = (): boolean => today().dayFirstWinNum === 0
const streak = (): number => MeControl.getInstance().getFightData(FightType.ladder)?.seriesWinNum ?? 0

function offerNow(): UI_ViewPvpEnd['c_btn_num']['page'] {
  if (PageGlobals.get__isForbidSharing() || PageGlobals.is4399Game()) return 'confirm only'
  if (isFirstWinOpen()) return 'share the first win of the day'
  const canFlaunt = PageGlobals.isWeChatGame() || isOverseas() || browser.isConchApp
  return canFlaunt && streak() >= LEAST_STREAK ? 'share the win streak' : 'confirm only'
}

/** What the end of a ladder battle offers to share: the day's first win, or a long streak. */
export class LadderShare implements ShareScreen {
  m_isShareReward = 0
  m_isClickBtnShare = 0
  /** The day's first win was settled before this screen opened. */
  m_isDayFristWin = 0
  private hasTried = false

  constructor(private readonly screen: { readonly view: UI_ViewPvpEnd; readonly isOnStage: boolean }) {}

  get isOnStage(): boolean {
    return this.screen.isOnStage
  }

  begin(): void {
    this.m_isClickBtnShare = 0
    this.hasTried = false
    this.m_isDayFristWin = isFirstWinOpen() ? 0 : 1
    this.screen.view.m_txt_title.text = word('UI_describe_157')
    this.showPrize(this.prize())
  }

  /** Tasks pay for a share only once. The first win's own prize is settled by its reply. */
  followTasks(): void {
    if (this.m_isDayFristWin) this.showPrize(this.prize())
  }

  offer(): void {
    const offer = offerNow()
    this.screen.view.c_btn_num.page = offer
    if (offer === 'share the first win of the day' || PageGlobals.isWeChatGame())
      this.report(ShareAction.offered)
  }

  share(): void {
    this.hasTried = true
    if (this.screen.view.c_btn_num.page === 'share the win streak') this.flauntStreak()
    else ShareControl.getInstance().shareMessageByID(() => this.settleFirstWin(true), FIRST_WIN)
  }

  /** The server has paid for the share. */
  setShareRewardShow(): void {
    if (this.isOnStage) this.showPrize(undefined)
  }

  /** A player who leaves without sharing is not asked again today. One whose share didn't count gets another chance. */
  notToReceiveEveryDayFristWinReward(): void {
    const isOffered = this.screen.view.c_btn_num.page === 'share the first win of the day'
    if (isOffered && !this.hasTried) this.settleFirstWin(false)
  }

  end(): void {
    this.m_isClickBtnShare = 0
    this.report(ShareAction.declined)
    this.screen.view.c_btn_num.page = 'confirm only'
  }

  private prize(): VOItemBase | undefined {
    const drops = VODropItemControl.getInstance()
    if (!isFirstWinOpen())
      return drops.getShowDropItemListById(VOTaskControl.getInstance().sharePrizeOf(SHARE_TASKS.ladderEnd))[0]
    const drop = setting('dayfirst_fightwin_prize')
    return drops.getFirstOneVOItemBaseListByDropId(drop)
  }

  private showPrize(prize: VOItemBase | undefined): void {
    this.m_isShareReward = showSharePrize(this.screen.view, prize)
  }

  private settleFirstWin(isReceive: boolean): void {
    if (isFirstWinOpen()) SendRole.__cs__p_role_receivedayfirstfightwin({ isReceive })
  }

  private flauntStreak(): void {
    this.m_isClickBtnShare = 1
    boast(streakBrag(streak()), this.screen.view.m_btn_flaunt)
  }

  private report(action: number): void {
    const offer = this.screen.view.c_btn_num.page
    if (offer === 'confirm only') return
    const shareID = offer === 'share the win streak' ? STREAK_SHARE : FIRST_WIN
    PlatformSdkControl.getInstance().reportShareBehavior(action, shareID)
  }
}
