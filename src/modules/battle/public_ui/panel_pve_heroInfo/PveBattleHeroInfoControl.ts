import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import { tweens } from '@/engine/Tweens'
import { word } from '@/globals/word'
import { UI_ViewBattleHeroInfo } from '@/guicode/viewuicode/game_pve'
import { Assistance } from '@/modules/game_setting/panel_setting/vos/VoAssistBattleControl'
import { HintControl } from '@/modules/hint/HintControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { setting, settingText } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import type { BattleItemHero } from '../../base/vos/VOBattleHero'
import { hudScenes } from '../panel_pve_play/scenes'

const SLIDE = { by: 50, ms: 100 } as const
/** So many lines of hints would lie on the card. */
const COVERED_LINES = 1

/** Tells what a touched hero does. It takes no taps: the finger is busy with the piece. */
export class PveBattleHeroInfoControl extends PanelControl<UI_ViewBattleHeroInfo> {
  static readonly getInstance = single(
    () => new PveBattleHeroInfoControl(UI_ViewBattleHeroInfo, hudScenes.heroInfo),
  )

  private m_voitemHero!: BattleItemHero
  private m_isAutoHide = false

  showScene(hero: BattleItemHero, isAutoHide = false): void {
    if (!isWanted(hero.id)) return
    this.hideScene()
    this.m_voitemHero = hero
    this.m_isAutoHide = isAutoHide
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_item_hero.m_loader_profession.visible = false
  }

  override updateOnShow(): void {
    const { view } = this
    const { id, heroData } = this.m_voitemHero
    const item = ItemTableData.getData(id)
    view.touchable = false
    view.m_txt_hero_name.text = item ? word(item.name_word) : ''
    view.m_txt_hero_dec.text = item ? word(item.info_word) : ''
    view.m_btn_hero_type.m_loader_profession_icon.url = heroData.professional_icon_small
    view.m_item_hero.m_loader_hero.url = item?.icon ?? ''
    view.c_quality.selectedIndex = view.m_item_hero.c_quality.selectedIndex = item?.quality ?? 0
    // A touch of another player's hero also brings a hint, which would stay as long as the card.
    if (this.m_isAutoHide) HintControl.getInstance().firstLine = COVERED_LINES
    tweens.to(view, { y: view.y + SLIDE.by }, SLIDE.ms, 'quadOut', () => this.hideLater())
  }

  override updateOnHide(): void {
    timer.clearAll(this)
    tweens.clearAll(this.view)
    this.view.y = 0
    HintControl.getInstance().firstLine = 0
  }

  private hideLater(): void {
    const ms = setting('pve_battle_heroinfo_showtime')
    if (this.m_isAutoHide) timer.once(ms, this, this.hideScene)
  }
}

function isWanted(heroId: number): boolean {
  const assistance = game.clientData(ClientSlot.battleAssistance)
  if (settingText('battle_info_shield_heroid').split(',').map(Number).includes(heroId)) return false
  if (assistance === Assistance.automatic) return game.score() < setting('setting_assit_battle_open_max')
  return assistance !== Assistance.off
}
