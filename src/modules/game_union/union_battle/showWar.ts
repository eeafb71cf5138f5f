import { word } from '@/globals/word'
import type {
  UI_ItemUnionBattleRank,
  UI_ItemUnionWarGradePrize,
  UI_ItemUnionWarHarmRank,
} from '@/guicode/viewuicode/game_union_war'
import { type Drops, showDrops } from '@/modules/panels/drops'
import { showGender, showPlace } from '@/modules/panels/players'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { SociatyGradeTableData } from '@/staticdata/guild'
import { showFlag } from '../showGuild'
import { VOUnionControl } from '../vo/VOUnionControl'

// What the screens of war and league show alike.

export interface RankedGuild {
  readonly sociatyName: string
  readonly sociatyFlag: number
  /** Absent where a list doesn't tell it. */
  readonly sociatyLevel?: number
  readonly presidentName: string
  readonly presidentSex: number
  readonly warScore: number
}

interface Standing {
  /** 0: not ranked. */
  readonly rank: number
  readonly isOwn: boolean
  /** One of `GradeChange`. */
  readonly change?: number
  readonly hasTitle?: boolean
}

export const MEDALS = 3

export function showTrophies(row: UI_ItemUnionWarHarmRank, score: number): void {
  row.m_loader_level.url = RoleScoreTableDataUtils.getIcon(score)
  row.m_txt_score.text = score
}

export function showGuildRank(row: UI_ItemUnionBattleRank, guild: RankedGuild, standing: Standing): void {
  const { sociatyFlag, sociatyLevel = 0 } = guild
  showPlace(row, standing.rank)
  showFlag(row.m_item_loder_union, { sociatyFlag, sociatyLevel })
  row.m_item_loder_union.m_txt_unionlevel.visible = !!sociatyLevel
  row.c_is_me.pageIf('own', standing.isOwn)
  row.c_up_type.selectedIndex = standing.change ?? 0
  row.m_image_title.visible = !!standing.hasTitle
  row.m_text_union_name.text = guild.sociatyName
  row.m_text_presidentName.text = guild.presidentName
  showGender(row.m_itemGender, guild.presidentSex)
  row.m_text_score.text = guild.warScore
}

export function ownGuild(warScore: number): RankedGuild {
  const { sociatyName, sociatyFlag, sociatyLevel, president } = VOUnionControl.getInstance().sociatySynData
  return {
    sociatyName,
    sociatyFlag,
    sociatyLevel,
    warScore,
    presidentName: president.nickName,
    presidentSex: president.sex,
  }
}

export function showPlacePrize(
  row: UI_ItemUnionWarGradePrize,
  [first, last]: readonly [number, number],
  prize: Drops,
): void {
  showPlace(row, last)
  if (first < last) row.m_txt_rank.text = `${first}-${last}`
  showDrops(row.m_list_reward, prize)
}

export function gradeName(grade: number): string {
  const row = SociatyGradeTableData.getData(grade)
  return row ? word(row.dan_info) : ''
}
