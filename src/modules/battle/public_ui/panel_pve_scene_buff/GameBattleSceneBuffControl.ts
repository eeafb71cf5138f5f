import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemGameBattleSceneBuff, UI_ViewGameBattleSceneBuff } from '@/guicode/viewuicode/game_pve'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { SeasonOpenTableData } from '@/staticdata/leagues'
import { CSVSkillEffectTableData, SceneBuffInfoTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'
import { VOPveSceneBuffControl } from '../../base/scene_buff/VOPveSceneBuffControl'
import { EffectType } from '../../base/skilleffect/effectTypes'
import { PveTowerControl } from '../../base/tower/PveTowerControl'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { hudScenes } from '../panel_pve_play/scenes'

const ROW_HEIGHT = 146
/** More of them scroll. */
const MOST_ROWS = 4

type LiveValue = (row: CSVSkillEffectTableData, battle: VOPveControl) => number | string

const mergeLevels = (): number =>
  PveTowerControl.getInstance()
    .getTowerDic()
    .list.reduce((sum, { voRole }) => sum + voRole.mixData.level, 0)

/** By the type of a scene buff's effect. */
const LIVE_VALUES: Readonly<Record<number, LiveValue | undefined>> = {
  [EffectType.buffAfterMerges]: ({ p1 }, battle) => Math.min(battle.m_playerInfoMe.passiveMixNum, p1),
  [EffectType.buffByMergeLevels]: ({ p1 }) => Math.min(mergeLevels(), p1),
  [EffectType.damageRateByEnergy]: ({ p1, p2 }, { m_playerInfoMe: own, m_playerInfoOther: other }) =>
    `${Math.min(Math.floor((own.allSp + other.allSp) / p1), p2)}%`,
}

/** The scene buffs of this battle. Their values are those of the moment at which it opens. */
export class GameBattleSceneBuffControl extends PanelControl<UI_ViewGameBattleSceneBuff> {
  static readonly getInstance = single(
    () => new GameBattleSceneBuffControl(UI_ViewGameBattleSceneBuff, hudScenes.sceneBuffs),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_item_touch.onClick(this, this.hideScene)
    this.view.m_panel_buffs.m_list_buff.m_listItemRender = fillRow
  }

  override updateOnShow(): void {
    const { m_panel_buffs: panel } = this.view
    const { fightSeasonData } = VOGameMatchControl.getInstance().getRoleAbstract(Camp.own)
    const season = SeasonOpenTableData.getData(fightSeasonData.getObj(0) ?? 0)
    // Events and keys have rules of their own, also for who plays in a season.
    const isOfSeason = season && VOPveControl.getInstance().typeMod === FightType.cooperation
    panel.m_txt_buff_title.text = word(isOfSeason ? season.iconBuffTitleWord : 'txt_scene_buff_title')
    // A buff without a row would show what its line showed before.
    const buffs = VOPveSceneBuffControl.getInstance()
      .getSkillSceneBuff()
      .flatMap(id => SceneBuffInfoTableData.getData(id) ?? [])
    panel.height = panel.designHeight + (Math.min(buffs.length, MOST_ROWS) - 1) * ROW_HEIGHT
    panel.y = (this.view.height - panel.height) / 2
    panel.m_list_buff.dataSource = buffs
  }
}

function fillRow(_: number, row: UI_ItemGameBattleSceneBuff, buff: SceneBuffInfoTableData): void {
  const effect = CSVSkillEffectTableData.getData(buff.showAtt)
  row.m_loader_icon.url = buff.icon
  row.m_txt_name.text = word(buff.name_word)
  row.m_txt_info.text = word(buff.info_word)
  row.c_is_show_att.pageIf('live value shown', !!effect)
  row.m_txt_attribute_word.text = word('txt_scene_buff_attribute_word')
  row.m_txt_attribute.text = effect && LIVE_VALUES[effect.type]?.(effect, VOPveControl.getInstance())
}
