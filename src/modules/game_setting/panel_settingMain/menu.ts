import { LanguageContorl } from '@/common/language/LanguageContorl'
import { browser, MiniGame } from '@/engine/browser'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { PrivacyInfoControl } from '@/modules/agreement_privacy/panel_privacy_info/PrivacyInfoControl'
import { AgreementPrivacyInfoControl } from '@/modules/agreement_privacy/panl_agreement/AgreementPrivacyInfoControl'
import { openFightLog } from '@/modules/fightlog/fightLogWays'
import { NoticeMainControl } from '@/modules/game_notice/panel_noticMain/NoticeMainControl'
import { VONoticeControl } from '@/modules/game_notice/VONoticeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { VORedPointClientControl } from '@/modules/redpoint/VORedPointClientControl'
import { EmailControl } from '../panel_email/main/EmailControl'
import { VoEmailControl } from '../panel_email/vos/VoEmailControl'
import { openSignIn } from '../panel_everydaysignin/openSignIn'
import { VoEveryDaySignInControl } from '../panel_everydaysignin/vo/VoEveryDaySignInControl'
import { checkRedPointIsShow } from '../panel_game_stuck/advice'
import { GameStuckControl } from '../panel_game_stuck/GameStuckControl'
import { HowToWinControl } from '../panel_how_to_win/HowToWinControl'
import { openCoopRanks, openRanks } from '../panel_rank/openRanks'
import { HallOfFameRequestControl } from '../panel_rank/vos/HallOfFameRequestControl'
import { SettingControl } from '../panel_setting/SettingControl'
import { UpdateLogControl } from '../panel_updateLog/UpdateLogControl'
import { WechatOfficialControl } from '../panel_wechat_official/WechatOfficialControl'

export interface MenuEntry {
  open(): void
  /** Always, unless given. */
  wanted?(): unknown
  redPoint?(): unknown
  /** The menu stays open. */
  readonly stays?: boolean
}

/** WeChat itself, and none of the hosts that only speak like it. */
export const isOnWeChat = (): boolean =>
  PageGlobals.isWeChatGame() &&
  browser.miniGameType() === MiniGame.weChat &&
  !(browser.onQQMiniGame || browser.isQucikGame() || browser.onAlipayMiniGame)

const isOnToutiao = (): boolean => browser.miniGameType() === MiniGame.toutiao && !browser.isQucikGame()

const shows = (control: { getInstance(): { scene: { showScene(): void } } }) => (): void =>
  control.getInstance().scene.showScene()

function openSupport(): void {
  const { playName, strId } = MeControl.getInstance().voRole
  tellPage({ __supportNum: 0 })
  VORedPointClientControl.getInstance().event('SETTING_NEWS')
  PlatformSdkControl.getInstance().support(LanguageContorl.getInstance().LanguageType, playName, strId)
}

/** In their order. The word `setting_menu_<name>` and a drawing of `content/help.ts` belong to each. */
export const menu = {
  mail: { open: shows(EmailControl), redPoint: () => VoEmailControl.getInstance().checkHasUnread() },
  notice: { open: shows(NoticeMainControl), redPoint: () => VONoticeControl.getInstance().hasNews },
  setting: { open: shows(SettingControl) },
  everyday_sign_in: {
    open: openSignIn,
    wanted: () => VoEveryDaySignInControl.getInstance().isOpen,
    redPoint: () => VoEveryDaySignInControl.getInstance().isEveryDaySignInRedPoint(),
  },
  battleRank: { open: openRanks, redPoint: () => HallOfFameRequestControl.getInstance().checkRedPoint() },
  cooprationRank: { open: openCoopRanks },
  fightlog: { open: openFightLog },
  fightGuide: { open: shows(HowToWinControl) },
  game_stuck: { open: shows(GameStuckControl), redPoint: checkRedPointIsShow },
  log: { open: shows(UpdateLogControl) },
  official_accounts: { open: shows(WechatOfficialControl), wanted: isOnWeChat },
  // The host's own button lies over it.
  tt_service: { open() {}, wanted: isOnToutiao, redPoint: PageGlobals.getSupportNum, stays: true },
  support: {
    open: openSupport,
    wanted: () => PageGlobals.hasSupport() && !isOnToutiao(),
    redPoint: PageGlobals.getSupportNum,
  },
  hide: { open: shows(AgreementPrivacyInfoControl) },
  privacy: { open: shows(PrivacyInfoControl), stays: true },
} satisfies Record<string, MenuEntry>
