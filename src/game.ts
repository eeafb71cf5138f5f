import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { VOSubloadItem } from '@/common/assets/VOSubloadItem'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { CSVControl } from '@/common/configs/CSVControl'
import { DebuggerControl } from '@/common/debugger/DebuggerControl'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { SocketClient } from '@/common/net/SocketClient'
import { askAgain } from '@/common/opening/askAgain'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { filesOf } from '@/common/scene/filesOf'
import { SoundControl } from '@/common/sound/SoundControl'
import { WindowSound } from '@/common/sound/windowSounds'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import type { ISubloading } from '@/common/subloading/ISubloading'
import { GameTimeControl } from '@/common/time/GameTimeControl'
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { TypePlatform } from '@/consts/TypePlatform'
import { browser } from '@/engine/browser'
import { LIKELY } from '@/engine/Loader'
import { guarded } from '@/engine/report'
import { stage } from '@/engine/Stage'
import { GRootComponent } from '@/GRootComponent'
import { GUICustomBinders } from '@/GUICustomBinders'
import { GameConfig } from '@/globals/GameConfig'
import { PageGlobals } from '@/globals/PageGlobals'
import { WordControl } from '@/globals/WordControl'
import { UI_ViewAlert } from '@/guicode/viewuicode/basic_component'
import { UI_ViewCreateRole } from '@/guicode/viewuicode/create_role'
import { UI_ViewGameServeChoose } from '@/guicode/viewuicode/game_servechoose'
import { UI_ViewOffNet } from '@/guicode/viewuicode/off_net'
import { ResManager } from '@/manager/ResManager'
import { plugIn as playTime } from '@/modules/activity_cid_testing/feature'
import { loadEvents } from '@/modules/activitys/loadEvents'
import { StateGameLaunch } from '@/modules/gamestate/state/StateGameLaunch'
import { Launch } from '@/modules/login/Launch'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { MessageRegister } from '@/modules/protocol/MessageRegister'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { beBrowserHost } from '@/platform/browserHost'
import { hasHost } from '@/platform/page'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'

/**
 * All of the game but its loading screen: a script of its own, which loads while the bar moves. Each feature
 * plugs itself in by a file `modules/<feature>/feature.ts` that exports `plugIn`. The timed events come later; only
 * the rules on play time, which lie among them, hold from the login on.
 */
const features = {
  playTime,
  ...import.meta.glob<() => void>(['./modules/**/feature.ts', '!./modules/**/{activity,activty}_*/**'], {
    eager: true,
    import: 'plugIn',
  }),
}

/** A host whose players make a role first, and choose no server. */
const ROLE_FIRST = 1

/** Their packages stay for the whole run. */
const views = () => [
  UI_ViewAlert,
  PageGlobals.get__gameType() === ROLE_FIRST ? UI_ViewCreateRole : UI_ViewGameServeChoose,
]

/** Should the line break, nothing comes any more. */
const forBrokenLines = () => filesOf(UI_ViewOffNet)

/** The title doesn't wait for them, but they should be there at the first tap. Its music comes later. */
const SOUNDS = [
  'gui/basic_component_a98mhgw9f.mp3',
  'gui/basic_component_ofgc1f.mp3',
  ...Object.values(WindowSound),
].map(name => VOSubloadItem.create(name, AssetType.sound))

/** Desktops can't load sounds ahead. */
const isMute = (): boolean =>
  PageGlobals.isWeChatGame() && PageGlobals.get__platform() === TypePlatform.CLIENT_SYSTEM_WINDOWS

/** Page pixels that the shorter side of a tablet has at least. */
const TABLET = 600

/** How far the opening screen's bar is when this script and the first configuration are there. */
const SCRIPT_SHARE = 0.2
/** So far what every screen needs moves it, if home comes next. */
const BASE_SHARE = 0.3

/** Asks the web service for the zones while the first configuration is still on its way. */
export function begin(): void {
  if (!hasHost()) beBrowserHost()
  takePageSwitches()
  Launch.getInstance().begin()
}

/** Sets the game up, loads what every screen needs, and goes on from there. */
export function setUp(): void {
  if (import.meta.env.DEV) void import('./developer')
  GUICustomBinders.bindAll()
  MessageRegister.register()
  PlatformSdkControl.getInstance().init()
  ResManager.getInstance().reset()
  for (const clock of [GameCDControl, ServerTimeControl, GameTimeControl])
    TweenControl.getInstance().addTweenSpecal(clock.getInstance())
  // Above the opening screen, which stays until the player is home.
  stage.addChild(new GRootComponent())
  OpeningScreen.getInstance().filled = SCRIPT_SHARE
  GameSubloadingControl.getInstance().start(baseFiles)
  PageGlobals.reportTagLoginLodingJS()
}

/** Hosts keep the game upright, and on a tablet there is room for it either way. */
function turnsWithThePhone(): boolean {
  const isPhone = browser.onMobile && Math.min(browser.clientWidth, browser.clientHeight) < TABLET
  return isPhone && !PageGlobals.isWeChatGame() && !browser.isConchApp
}

function takePageSwitches(): void {
  GameConfig.gameChannelId = PageGlobals.getChannelId()
  GameConfig.gameType = PageGlobals.getPlatformType()
  GameConfig.wanbaPlatform = PageGlobals.getSdkType()
  GameConfig.sdkAID = PageGlobals.getSdkAID() || 0
  GameConfig.isReleaseMode = PageGlobals.getIsReleaseMode()
  GameConfig.isShow1Yuan = PageGlobals.getShowTestCharge()
  GameConfig.isBanshu = PageGlobals.getIsBanshu()
  GameConfig.assign_testservers = PageGlobals.getZGtestservers()
  GameConfig.isShowRotateTip = turnsWithThePhone()
  StateGameLaunch.m_show_gm = PageGlobals.getShowGm()
  SoundControl.getInstance().isSound = PageGlobals.isSound()
  // Hosts on phones grant little memory. In a browser `freeOldPictures` is enough, and nobody sees the reloading.
  ResManager.isResClear = () => PageGlobals.isWeChatGame() || browser.isConchApp
  const isSecure = PageGlobals.isWeChatGame() || browser.isConchApp || browser.protocol === 'https:'
  const scheme = isSecure ? 'wss' : 'ws'
  SocketClient.contentHeader = GameConfig.isLoginTest ? GameConfig.isLoginTestProtocol : scheme
}

/** `common/configs/firstConfig.ts` has them fetched before this script is there. */
const baseFiles: ISubloading = {
  get openingShare() {
    return VOServeControl.getInstance().leadsBack ? BASE_SHARE : undefined
  },

  getSubloadlist: () => [
    VOSubloadItem.create(LanguageContorl.getInstance().wordsFile, AssetType.data),
    ...views().flatMap(filesOf),
  ],

  /** The player needn't wait until the bar has come to its end. */
  onFilesLoaded() {
    // One that turns out to be damaged is fetched anew.
    if (!CSVControl.getInstance().parseFirst())
      return void askAgain(() => GameSubloadingControl.getInstance().start(baseFiles))
    WordControl.getInstance().parse()
    if (PageGlobals.getIsShowDebuggerLog()) DebuggerControl.getInstance().init()
    // One that fails is reported, and the game goes on without it.
    for (const [file, plugIn] of Object.entries(features)) guarded(file, plugIn, undefined, [])
    void loadEvents()
    // Nor need the next batch.
    GameSubloadingControl.getInstance().stop()
    const screen = OpeningScreen.getInstance()
    if (VOServeControl.getInstance().leadsBack) screen.fill(BASE_SHARE)
    else {
      screen.progress(1, 1)
      // The title screen covers it.
      screen.filled = 0
    }
    AssetControl.getInstance().fetchAhead(forBrokenLines(), LIKELY)
    // It asks for the page to which the first tap leads.
    Launch.getInstance().enterStateGameLaunch()
    if (!isMute()) AssetControl.getInstance().fetchAhead(SOUNDS)
  },

  onloadComplete() {},
}
