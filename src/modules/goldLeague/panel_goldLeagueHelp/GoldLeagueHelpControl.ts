import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewGoldLeagueHelp } from '@/guicode/viewuicode/game_goldLeague'
import { heroOf } from '@/modules/herocultivatemain/vos/heroLists'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { formRules } from '@/modules/leagues/startLeagueMatch'
import { fitToLine } from '@/modules/panels/fitToLine'
import { isAllDay } from '@/modules/playassemble/hours'
import { single } from '@/utils/single'
import { goldLeagueScenes } from '../scenes'
import { VOGoldLeagueControl } from '../vos/VOGoldLeagueControl'

/** The league's rules, and the heroes that it forbids. */
export class GoldLeagueHelpControl extends PanelControl<UI_ViewGoldLeagueHelp> {
  static readonly getInstance = single(
    () => new GoldLeagueHelpControl(UI_ViewGoldLeagueHelp, goldLeagueScenes.help),
  )

  protected override draw(): void {
    const { view } = this
    const store = VOGoldLeagueControl.getInstance()
    const { param4, param5 } = store.activityInfo!.m_activityTableData
    const { continuoueFailNum, dayMaxMatchNum, dayMaxFailNum } = store.goldLeagueTableData!
    view.m_txt_hours.text = isAllDay(param4, param5)
      ? word('UI_describe_146')
      : word('goldLeague_word_9', param4, param5)
    view.m_txt_rules.text =
      formRules(store.activityInfo!.m_battleMode) +
      word('goldLeague_rules', continuoueFailNum, dayMaxMatchNum, dayMaxFailNum)
    view.c_forbidden.pageIf('some', store.getDisableHeroList().length)
    view.m_list_hero.fill(store.getDisableHeroList(), (card, id) => showHeroCard(card, heroOf(id)))
    fitToLine(view, view.m_txt_rules)
  }
}
