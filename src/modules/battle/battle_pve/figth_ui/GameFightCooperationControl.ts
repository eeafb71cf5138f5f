import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewGameFightCooperation } from '@/guicode/viewuicode/game_fight_coopertion'
import { ChampionshipKind } from '@/modules/championship/championshipKinds'
import { VOChampionShipControl } from '@/modules/championship/vos/VOChampionShipControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { showHead } from '@/modules/panels/showHead'
import type { Component } from '@/uikit/Component'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'
import { PveWaveControl } from '../../base/PveWaveControl'
import type { VOMonster } from '../../base/vos/VOMonster'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { BossBar } from '../../battle_mod/ui/panel_battle_main/BossBar'
import { callOutWave } from '../../public_ui/callOutWave'
import { showCastleWarning } from '../../public_ui/castleWarning'
import { GiveUpQuestion } from '../../public_ui/panel_pve_play/GiveUpQuestion'
import { sound } from '../../public_ui/panel_pve_play/hudSounds'
import { PvePlayControl } from '../../public_ui/panel_pve_play/PvePlayControl'
import { hudScenes } from '../../public_ui/panel_pve_play/scenes'
import { coopHudHooks } from './coopHudHooks'

const waves = PveWaveControl.getInstance

/** The panel of all co-op battles, over the common bars. While it is not shown, its operations do nothing. */
export class GameFightCooperationControl extends PanelControl<UI_ViewGameFightCooperation> {
  static readonly getInstance = single(
    () => new GameFightCooperationControl(UI_ViewGameFightCooperation, hudScenes.cooperation),
  )

  /** The own side's, the other one's. */
  private bossBars: readonly BossBar[] = []
  private fightType = 0
  private blockView: Component | undefined
  private announcedWave = 0
  /** The battle is one of those that the day pays for. */
  isRewarded = true
  private readonly giveUpQuestion = new GiveUpQuestion()

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.bossBars = [
      new BossBar(view.m_progress_boss_me, view.m_head_boss_me),
      new BossBar(view.m_progress_boss_other, view.m_head_boss_other),
    ]
    view.m_btn_giveup.onClick(this, () => this.giveUpQuestion.ask())
  }

  override updateOnShow(): void {
    const { view } = this
    this.fightType = VOPveControl.getInstance().typeMod
    this.announcedWave = 0
    this.isRewarded = true
    PvePlayControl.getInstance().topLayer = this.getTopLayer()
    view.c_championship.page = 'nothing'
    showHead(view.m_head_boss_me, VOGameMatchControl.getInstance().getRoleAbstract(Camp.own))
    showHead(view.m_head_boss_other, VOGameMatchControl.getInstance().getRoleAbstract(Camp.other))
    // A player who comes by an invitation or a reload has not passed the co-op panel, which asks too.
    if (this.fightType === FightType.cooperation)
      VOChampionShipControl.getInstance().requestGetChampionshipData()
    view.c_waves.pageIf('left to the mode', this.block?.hidesWaves)
    view.m_rewardPreview.c_is_quicken.selectedIndex = VOGameMatchControl.getInstance().getCooperationVipData()
    this.updateData()
    this.blockView = this.block?.view && view.m_block_container.addChild(this.block.view.createInstance())
    this.blockView?.setSize(view.width, view.height)
    this.block?.shown?.(this.blockView ?? view)
  }

  override updateOnHide(): void {
    this.stopGameTimer()
    this.stopWaveBegan()
    this.block?.hidden?.(this.blockView ?? this.view)
    this.blockView?.dispose()
    PvePlayControl.getInstance().topLayer = undefined
    DisplayUtils.removeAllChildren(this.getTopLayer().displayObject)
  }

  /** Draws all as the battle stands: at its start, and when it is restored. */
  updateData(): void {
    if (!this.isOnStage) return
    for (const bar of this.bossBars) bar.hide()
    this.updateMonsterCloseFinal(false)
    this.updateWaveInfo(waves().getWave())
  }

  getTopLayer(): Component {
    return this.view.m_topLayer_container
  }

  private get block() {
    return coopHudHooks.blocks[this.fightType]
  }

  // --- waves ---

  waveBegan(wave: number): void {
    if (!this.isOnStage) return
    const { view, block } = this
    this.updateWaveInfo(wave)
    block?.waveBegan?.(wave, this.blockView ?? view)
    if (block?.hidesWaves) return
    this.playSurpassAnimation(wave)
    const { jumpUnit } = waves().unit
    callOutWave(view.m_item_waveBanner, jumpUnit ? word('coop_treasure_wave') : view.m_text_wave.text)
    view.t_waveAnimation.play()
    sound(jumpUnit ? 'treasure' : 'wave')
  }

  /** Whom the player overtakes next in the championship. */
  playSurpassAnimation(round: number): void {
    const { c_championship: shown, m_item_surpass: banner } = this.view
    const championship = VOChampionShipControl.getInstance()
    if (
      this.fightType !== FightType.cooperation ||
      championship.kind !== ChampionshipKind.cooperation ||
      !championship.isRunning ||
      !championship.m_dataList.length
    )
      return
    const next = championship.findLastRankListByRound(round)
    shown.page = next ? 'overtaking banner' : 'the player leads'
    if (!next) return
    showHead(banner.m_itemHead, next.data.roleData)
    banner.m_txt_name.text = next.data.roleData.nickName
    banner.m_txt_round.text = word('pve_battle_wave', next.data.scores)
    if (next !== championship.findLastRankListByRound(round - 1)) banner.t_overtaken.play()
  }

  stopWaveBegan(): void {
    for (const announcement of [this.view.t_waveAnimation, this.view.t_bossCome]) announcement.stop()
  }

  updateWaveInfo(wave: number): void {
    const { view } = this
    const round = Math.max(1, wave)
    const best = MeControl.getInstance().getFightData(this.fightType)?.maxRound ?? 0
    const boss = waves().nextBoss()
    view.m_text_wave.text = word('pve_battle_wave', round)
    // Races are fought for points, and keep no best wave.
    view.m_text_best.text = best ? word('coop_best_wave', Math.max(best, round)) : ''
    view.m_loader_boss_next.url = boss?.row.bossIconSmall ?? ''
    view.m_text_boss_wave.text = boss ? word('coop_boss_in', boss.wave) : ''
    this.updateRewardPreview(round)
  }

  updateRewardPreview(round: number): void {
    // A battle that outlasts midnight belongs to the day on which it began, and gets none of the new one's rewards.
    this.isRewarded &&= !!this.block?.isRewarded?.()
    const drops = this.block?.rewardPreview?.(round, this.isRewarded) ?? []
    const items = VODropItemControl.getInstance().getVOItemArrayByRewardItem(drops)
    this.view.m_rewardPreview.visible = items.length > 0
    this.view.m_rewardPreview.m_list_reward.fill(items, (cell, item) => {
      cell.m_loader_icon.url = item.getIcon(true)
      cell.m_txt_num.text = item.count
    })
  }

  updateMonsterCloseFinal(isClose: boolean): void {
    if (this.isOnStage) showCastleWarning(this.view.m_item_closeFinal, isClose)
  }

  // --- bosses ---

  /** A boss of the waves has come. Each side has one, and they are called out together. */
  setBossIcon(): void {
    const boss = waves().nextBoss()
    if (!this.isOnStage || boss?.wave !== waves().getWave() || boss.wave === this.announcedWave) return
    const banner = this.view.m_item_bossBanner
    this.announcedWave = boss.wave
    banner.m_loader_boss.url = boss.row.bossIcon
    banner.m_loader_name.url = boss.row.bossNameImag
    banner.t_show.play()
    this.view.t_bossCome.play()
    sound('boss')
  }

  setBossHp(camp: number, boss: VOMonster, isNew = false): void {
    if (this.hasBar(boss)) this.bossBars[camp - 1].show(boss, isNew)
  }

  monsterGone(monster: VOMonster): void {
    if (this.hasBar(monster)) this.bossBars[monster.campId - 1].gone(monster)
  }

  private hasBar({ csvMonsterData: row }: VOMonster): boolean {
    return this.isOnStage && row.battleMainBoss && !this.block?.hidesWaves
  }

  // --- the end ---

  /** The battle is decided. Banners would lie over the castle that falls. */
  stopGameTimer(): void {
    this.updateMonsterCloseFinal(false)
    this.giveUpQuestion.withdraw()
    if (this.isOnStage) this.stopWaveBegan()
  }
}
