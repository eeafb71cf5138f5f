import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { UI_ViewWinStreakMain } from '@/guicode/viewuicode/game_fight_win_streak'
import { SelectMatchNewControl } from '@/modules/gameMatch/panel_matching/SelectMatchNewControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { searchMatch } from '@/modules/playassemble/addMode'
import { RunPage } from '@/modules/playassemble/kit/RunPage'
import { showTeam } from '@/modules/playassemble/kit/showTeam'
import { LIVES } from '@/modules/playassemble/lives'
import { SendtotalWinAwardActivity as Send } from '@/modules/protocol/totalwinawardactivity'
import { ActivityTotalWinTableDataUtils } from '@/modules/utils/matches'
import { single } from '@/utils/single'
import { winStreakScenes } from './scenes'
import { VoFightWinStreakControl } from './VoFightWinStreakControl'

export class WinStreakMainControl extends RunPage<UI_ViewWinStreakMain> {
  static readonly getInstance = single(
    () => new WinStreakMainControl(UI_ViewWinStreakMain, winStreakScenes.main),
  )

  private readonly store = VoFightWinStreakControl.getInstance()
  protected readonly lives = LIVES

  protected get record() {
    return this.store.getData(this.activityID)
  }

  protected get steps() {
    return this.store.stepsOf(this.activityID)
  }

  protected get revivalCosts() {
    const { firstCost, secondCost, failCost } = ActivityTotalWinTableDataUtils.getDataByActivityId(
      this.activityID,
    )!
    return [firstCost, secondCost, failCost]
  }

  protected override draw(): void {
    super.draw()
    showTeam(this.view.m_list_hero, VOItemControl.getInstance().getDefaultHeros())
  }

  protected join(): void {
    Send.__cs__p_activity_jointotalwin({ activityID: this.activityID })
  }

  protected match(): void {
    const type = TypeMatching.MATCH_TYPE_WIN_STREAK
    const start = (): void => {
      this.store.curActivity = this.activity
      searchMatch(type)
    }
    SelectMatchNewControl.getInstance().showPopView(
      0,
      type,
      start,
      undefined,
      0,
      0,
      word('match_view_totalwin_tips'),
      this.activityID,
    )
  }

  protected claim(winNum: number): void {
    Send.__cs__p_activity_receivetotalwinprize({ activityID: this.activityID, winNum })
  }

  protected revive(type: number): void {
    Send.__cs__p_activity_resettotalwinfailnum({ activityID: this.activityID, type })
  }
}
