import { word } from '@/globals/word'
import { UI_ViewUnionBoxGainWay } from '@/guicode/viewuicode/game_union'
import { SociatyCourageMedalGainWayUtils } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { showBar } from '../showGuild'

/** How medals are earned, and how many the player has today. */
export class UnionMedalGainWayControl extends GuildPanel<UI_ViewUnionBoxGainWay> {
  static readonly getInstance = single(
    () => new UnionMedalGainWayControl(UI_ViewUnionBoxGainWay, guildScenes.medalWays),
  )

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.guilds, 'CHANGE_UNION_BASICDATA')
  }

  protected override draw(): void {
    this.view.m_list_gain_way.fill(
      SociatyCourageMedalGainWayUtils.vecTableData,
      (row, { id, info, dayMedal }) => {
        row.m_txt_gain_way_describe.text = word(info)
        showBar(row.m_progress, Math.min(this.guilds.getMedalGainValue(id), dayMedal), dayMedal)
      },
    )
  }
}
