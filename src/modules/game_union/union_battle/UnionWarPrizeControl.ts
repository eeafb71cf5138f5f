import { word } from '@/globals/word'
import { UI_ViewUnionWarPrize } from '@/guicode/viewuicode/game_union_war'
import { showDrops } from '@/modules/panels/drops'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { warScenes } from './scenes'
import { gradeName, showGuildRank } from './showWar'
import { UnionBattleCheatControl } from './union_battle_cheat/UnionBattleCheatControl'
import { WarPanel } from './WarPanel'
import { TopGrade } from './warKinds'

/** How the last war has ended, with its prize. */
export class UnionWarPrizeControl extends WarPanel<UI_ViewUnionWarPrize> {
  static readonly getInstance = single(() => new UnionWarPrizeControl(UI_ViewUnionWarPrize, warScenes.prize))

  override initOnceWhenOnShow(): void {
    this.view.m_btn_receive.onClick(this, () => SendSociaty.__cs__p_sociaty_rolereceivewarprize({}))
    this.view.m_btn_cheat.onClick(this, () => UnionBattleCheatControl.getInstance().refreshPrizeList())
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.hear(this.war, 'WAR_PRIZE_TAKEN', this.hideScene)
    SendSociaty.__cs__p_sociaty_rolegetwarprizedata({})
  }

  protected override draw(): void {
    const { view } = this
    const result = this.war.data.roleGetWarPrizeData
    view.m_txt_room_rank.text = result ? word('txt_union_war_room_rank', result.roomRank) : ''
    view.m_txt_grade_rank.text = result ? gradeAndRank(result) : ''
    view.m_list.fill(result?.sociatys.toSorted((a, b) => a.roomRank - b.roomRank) ?? [], (row, guild) =>
      showGuildRank(row, guild, {
        rank: guild.roomRank,
        isOwn: guild.roomRank === result?.roomRank,
        change: guild.gradeChangeType,
      }),
    )
    showDrops(view.m_list_reward, result?.prizes ?? [])
  }
}

/** In the top grades a guild rises or falls by its place among all of them, not by that in the race. */
function gradeAndRank({ warGrade, gradeRank }: { warGrade: number; gradeRank: number }): string {
  const place = warGrade >= TopGrade.star && gradeRank ? word('txt_union_war_grade_rank', gradeRank) : ''
  return [gradeName(warGrade), place].filter(Boolean).join(' · ')
}
