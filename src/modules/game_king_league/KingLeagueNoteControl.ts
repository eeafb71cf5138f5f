import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewKingLeagueNote } from '@/guicode/viewuicode/game_kingLeague'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { formRules } from '@/modules/leagues/startLeagueMatch'
import { showDrops } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { kingLeagueScenes } from './scenes'
import { VOKingLeagueControl } from './vos/VOKingLeagueControl'

/** The league's rules, or the prize of a place. */
export class KingLeagueNoteControl extends PanelControl<UI_ViewKingLeagueNote> {
  static readonly getInstance = single(
    () => new KingLeagueNoteControl(UI_ViewKingLeagueNote, kingLeagueScenes.note),
  )

  private text = ''
  private prize: readonly Drop[] = []

  openScene(text: string, prize: readonly Drop[] = []): void {
    this.text = text
    this.prize = prize
    this.scene.showScene()
  }

  protected override draw(): void {
    const { view, prize } = this
    view.c_kind.pageIf('prize', prize.length)
    view.m_txt_note.text = this.text
    view.m_txt_rules.text = this.text
    showDrops(view.m_list_reward, prize)
  }
}

export function openLeagueRules(battleMode: number): void {
  const store = VOKingLeagueControl.getInstance()
  const form = store.playsAllStars(battleMode)
    ? `${word('league_rules_allStars', store.tabledata?.failNum ?? 0)}<br>`
    : formRules(battleMode)
  KingLeagueNoteControl.getInstance().openScene(form + word('kings_league_rules'))
}
