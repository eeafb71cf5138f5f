import { PanelControl } from '@/common/scene/PanelControl'
import { Point } from '@/engine/Point'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ItemBoardStrips, UI_ViewGameFightBattle } from '@/guicode/viewuicode/game_fight_battle'
import type { UI_ItemDropBlood, UI_ItemFightBlood } from '@/guicode/viewuicode/game_pve'
import { showLives } from '@/modules/battle/public_ui/panel_pve_play/showLives'
import { hint } from '@/modules/hint/hint'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { CSVMonsterData } from '@/staticdata/monsters'
import type { Component } from '@/uikit/Component'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { CAMPS, Camp, NetMod } from '../../../base/kinds'
import { PveMonsterControl } from '../../../base/monster/PveMonsterControl'
import { PveControl } from '../../../base/PveControl'
import { PveWaveControl } from '../../../base/PveWaveControl'
import { BattleFrames } from '../../../base/render/BattleFrames'
import { BattleScreen } from '../../../base/render/BattleScreen'
import { RivalsHeart } from '../../../base/render/feedback/RivalsHeart'
import { PvePopWordControl } from '../../../base/render/PvePopWordControl'
import { higher } from '../../../base/seams/accents'
import { PveStateControl } from '../../../base/state/PveStateControl'
import type { VOMonster } from '../../../base/vos/VOMonster'
import { VOPveControl } from '../../../base/vos/VOPveControl'
import { PveDamageSecondControl } from '../../../helper/damageSecend/PveDamageSecondControl'
import { fetchBoss } from '../../../loading/fetchBoss'
import { callOutWave } from '../../../public_ui/callOutWave'
import { showCastleWarning } from '../../../public_ui/castleWarning'
import { GiveUpQuestion } from '../../../public_ui/panel_pve_play/GiveUpQuestion'
import { sound } from '../../../public_ui/panel_pve_play/hudSounds'
import { PvePlayControl } from '../../../public_ui/panel_pve_play/PvePlayControl'
import { hudScenes } from '../../../public_ui/panel_pve_play/scenes'
import { animDamageChange } from './animDamageChange'
import { BossBar } from './BossBar'

const MERCHANT_WORDS = 1
const LOST_LIFE_SHAKES = 5
/** So many seconds before the boss the countdown turns red. */
const LAST_SECONDS = 5

const comingBoss = () => CSVMonsterData.getData(PveWaveControl.getInstance().getCurrentBattleBossID())

/** A camp has lost a life. With it, and the lives that are left. */
type FieldEvent = 'EVENT_LIVES'

/**
 * The panel of versus and tutorial battles, over the common bars: lives, wave and time, the boss, damage per second,
 * giving up. While it is not shown, its operations do nothing.
 */
export class FightBattleMainControl extends PanelControl<UI_ViewGameFightBattle, FieldEvent> {
  static readonly getInstance = single(
    () => new FightBattleMainControl(UI_ViewGameFightBattle, hudScenes.versus),
  )

  /** They lie on the ground: numbers and the own boss pass over them. */
  strips!: UI_ItemBoardStrips
  /** The own side's, the other one's. */
  private bossBars: readonly BossBar[] = []
  private secondsShown = -1
  private readonly giveUpQuestion = new GiveUpQuestion()

  override initOnceWhenOnShow(): void {
    const { view } = this
    const strips = UI_ItemBoardStrips.createInstance()
    strips.touchable = false
    this.strips = strips
    this.bossBars = [new BossBar(strips.m_progress_boss_me), new BossBar(strips.m_progress_boss_other)]
    view.m_blood_me.t_beat.hook('beat', () => this.feelHeartbeat())
    view.m_btn_giveup.onClick(this, this.askToGiveUp)
    view.m_btn_bossInfo.onClick(this, this.__btn_showBossInfo)
    view.m_panel_bossInfo_mask.onClick(this, this.hideBossInfo)
    PveDamageSecondControl.getInstance().on('EVENT_SAMPLE', this, this.updateDamageSecond)
  }

  override updateOnShow(): void {
    PvePlayControl.getInstance().topLayer = this.getTopLayer()
    BattleScreen.getInstance().m_viewPveContainer.addToBackgroundMap(this.strips.displayObject)
    this.updateData()
    if (VOPveControl.getInstance().isFirstGuideLevel()) this.greet()
  }

  override updateOnHide(): void {
    this.stopGameTimer()
    this.hideBossInfo()
    this.stopBanners()
    PveDamageSecondControl.getInstance().stopStatistics()
    this.strips.displayObject.removeSelf()
    PvePlayControl.getInstance().topLayer = undefined
    DisplayUtils.removeAllChildren(this.getTopLayer().displayObject)
  }

  /** Draws all as a round begins with it. */
  updateData(): void {
    if (!this.isOnStage) return
    const { view } = this
    const battle = VOPveControl.getInstance()
    view.c_isFirstGuide.selectedIndex = view.c_showTime.selectedIndex = Number(battle.isFirstGuideLevel())
    view.c_homeaway.selectedIndex = battle.getHomeAway() - 1
    for (const camp of CAMPS) this.resetBloodAnim(camp)
    this.setShowBossBlood(false)
    this.updateMonsterCloseFinal(false)
    this.showDamageSencond()
    this.showWave()
  }

  getTopLayer(): Component {
    return this.view.m_topLayer_container
  }

  /** The merchant's words in the first tutorial battle. */
  private greet(): void {
    const point = this.view.m_guideMask_shangren.displayObject.localToGlobal(Point.create())
    PvePopWordControl.getInstance().addPopWord(MERCHANT_WORDS, point)
    point.recover()
  }

  // --- lives ---

  updateHp(camp: number): void {
    if (!this.isOnStage) return
    const { hp } = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
    const lost = showLives(this.bloodOf(camp), hp)
    if (!lost.length) return
    this.event('EVENT_LIVES', camp, hp)
    if (camp === Camp.own) this.view.t_monsterPass.play()
    // The last one is the end, which shows itself.
    else if (hp > 0) for (const heart of lost) RivalsHeart.getInstance().fly(heart)
    PveControl.getInstance().shakeScene(LOST_LIFE_SHAKES)
  }

  updateMonsterCloseFinal(isClose: boolean): void {
    if (this.isOnStage) showCastleWarning(this.view.m_item_closeFinal, isClose)
  }

  /** Only while a monster is close: a whole battle may be fought with the last life. */
  private feelHeartbeat(): void {
    if (!this.view.m_item_closeFinal.visible) return
    sound('heartbeat')
    this.view.t_heartbeat.play()
  }

  private bloodOf(camp: number): UI_ItemFightBlood {
    return camp === Camp.own ? this.view.m_blood_me : this.view.m_blood_other
  }

  private resetBloodAnim(camp: number): void {
    const blood = this.bloodOf(camp)
    blood.c_bloodNum.selectedIndex = VOPveControl.getInstance().getPlayerInfoByCamp(camp).hp
    for (let life = 1; life < blood.c_bloodNum.pageCount; life++) heartOf(blood, life).visible = false
  }

  // --- waves and their time ---

  /** 0: monsters come, 1: the boss. */
  setPveMonsterOrBoss(phase: 0 | 1): void {
    if (!this.isOnStage) return
    const battle = VOPveControl.getInstance()
    const isCounting = phase === 0 && battle.netMod !== NetMod.offline
    LogUtils.log(`setPveMonsterOrBoss: ${isCounting ? 'monster' : 'boss'}`)
    this.view.c_showTime.pageIf('boss phase', phase)
    if (!isCounting) {
      BattleFrames.getInstance().remove(this)
      return
    }
    this.setShowBossBlood(false)
    this.gameBeganTime()
    if (!battle.isGuideMod()) PlatformSdkControl.getInstance().startGameRecorder()
  }

  /** Calls out the wave that comes next. */
  announceWave(): void {
    if (!this.isOnStage || VOPveControl.getInstance().isFirstGuideLevel()) return
    const { view } = this
    view.c_showTime.page = 'monster phase'
    this.showWave()
    this.showBtnBossInfo()
    callOutWave(view.m_item_waveBanner, view.m_text_wave.text)
    view.t_callOut.play()
    sound('wave')
  }

  /** The countdown is the battle's own, so it follows pauses, speeds and a restored battle by itself. */
  gameBeganTime(): void {
    this.showWave()
    BattleFrames.getInstance().add(this)
  }

  /** The battle is decided, or its round is over. */
  stopGameTimer(): void {
    BattleFrames.getInstance().remove(this)
    this.updateMonsterCloseFinal(false)
    this.giveUpQuestion.withdraw()
    // They would lie over the tower that falls.
    if (this.isOnStage) this.stopBanners()
  }

  private stopBanners(): void {
    for (const banner of [this.view.t_callOut, this.view.t_bossCome]) banner.stop()
  }

  refresh(): void {
    const { timeLeft } = PveStateControl.getInstance().monsterPhase
    if (Number.isFinite(timeLeft)) this.showSeconds(Math.ceil(timeLeft / 1000))
  }

  private showWave(): void {
    const { view } = this
    const waves = PveWaveControl.getInstance()
    view.m_text_wave.text = word('pve_battle_wave', waves.getWave() + 1)
    const boss = comingBoss()
    view.m_loader_boss.url = boss?.bossIconSmall ?? ''
    if (boss) fetchBoss(boss)
    this.showSeconds(Math.ceil(waves.getUnitTime()))
  }

  private showSeconds(seconds: number): void {
    if (seconds === this.secondsShown) return
    const { view } = this
    this.secondsShown = seconds
    view.m_text_time.text = `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
    view.c_hurry.pageIf('last seconds', seconds <= LAST_SECONDS)
    if (seconds > LAST_SECONDS) return
    view.t_lastSecond.play()
    // The nearer the boss, the higher.
    if (seconds) sound('lastSecond', higher(LAST_SECONDS - seconds))
  }

  // --- the boss ---

  announceBoss(monsterId: number): void {
    const boss = CSVMonsterData.getData(monsterId)
    if (!this.isOnStage || !boss) return
    const banner = this.view.m_item_bossBanner
    this.hideBossInfo()
    banner.m_loader_boss.url = boss.bossIcon
    banner.m_loader_name.url = boss.bossNameImag
    banner.t_show.play()
    this.view.t_bossCome.play()
    sound('boss')
  }

  setBossHp(camp: number, boss: VOMonster | undefined, isForced = false): void {
    if (!this.isOnStage || !boss || !hasBar(boss)) return
    if (isForced) this.setShowBossBlood(true)
    this.bossBars[camp - 1].show(boss, isForced)
  }

  /** Killed or arrived. */
  monsterGone(monster: VOMonster): void {
    if (this.isOnStage && hasBar(monster)) this.bossBars[monster.campId - 1].gone(monster)
  }

  showBtnBossInfo(): void {
    if (this.isOnStage) this.view.t_show_btn_bossInfo.play()
  }

  __btn_showBossInfo(): void {
    const { c_showBossInfo: shown, m_panel_bossInfo: card } = this.view
    const boss = comingBoss()
    if (shown.selectedIndex || !boss) {
      this.hideBossInfo()
      return
    }
    card.m_loader_icon.url = boss.bossIcon
    card.m_loader_name.url = boss.bossNameImag
    card.m_txt_info.text = word(boss.bossInfo)
    shown.page = 'boss card open'
    timer.once(setting('pve_bossInfo_showTime'), this, this.hideBossInfo)
  }

  private hideBossInfo(): void {
    timer.clear(this, this.hideBossInfo)
    this.view.c_showBossInfo.page = 'boss card closed'
  }

  private setShowBossBlood(isShown: boolean): void {
    this.strips.c_bossBloodShow.pageIf('boss bars shown', isShown)
    if (!isShown) for (const bar of this.bossBars) bar.hide()
  }

  // --- damage per second ---

  showDamageSencond(): void {
    if (!this.isOnStage) return
    const score = game.score()
    const close = setting('battle_helper_damageSecond_score_close')
    const isWanted =
      score >= setting('battle_helper_damageSecond_score_open') && (close === -1 || score < close)
    for (const box of [this.strips.m_item_damageSecond_me, this.strips.m_item_damageSecond_other]) {
      box.visible = isWanted
      box.m_txt_num.text = 0
    }
    if (isWanted) PveDamageSecondControl.getInstance().startStatistics()
  }

  updateDamageSecond(): void {
    const measured = PveDamageSecondControl.getInstance()
    animDamageChange(this.strips.m_item_damageSecond_me.m_txt_num, measured.getDamage(Camp.own))
    animDamageChange(this.strips.m_item_damageSecond_other.m_txt_num, measured.getDamage(Camp.other))
  }

  // --- giving up ---

  /** The battle ignores it while a boss enters. */
  __alertGiveUp(): void {
    this.giveUpQuestion.confirm()
  }

  showOtherGiveUp(): void {
    if (this.isOnStage) hint('pve_battle_other_giveUp')
  }

  private askToGiveUp(): void {
    this.giveUpQuestion.ask()
  }
}

const hasBar = ({ csvMonsterData: row }: VOMonster): boolean =>
  row.battleMainBoss && PveMonsterControl.getInstance().isBossType(row.type)

const heartOf = (blood: UI_ItemFightBlood, life: number) =>
  blood.getChild(`dropBlood_${life}`) as UI_ItemDropBlood
