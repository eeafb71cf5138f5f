import { Dispatcher } from '@/engine/Dispatcher'
import { Point } from '@/engine/Point'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_Role_ScoreAchievement } from '@/modules/protocol/role'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { ScoreAchievementTableDataUtils } from '@/modules/utils/home'
import type { ScoreAchievementTableData } from '@/staticdata/leagues'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'

export const RewardCode = { unreached: 0, takeable: 1, taken: 2 } as const

export interface AchievementStep {
  readonly tableData: ScoreAchievementTableData
  readonly isFinish: boolean
  readonly isCurrent: boolean
  readonly isTop: boolean
  /** Trophies from here to the next step, and how many of them the player has now and had at their best. */
  readonly nextMax: number
  readonly nextValue: number
  readonly nextValueBest: number
  /** Each a `RewardCode`. */
  readonly scoreReward: number
  readonly privilegeScoreReward: number
}

/** The trophy road. A step's rewards stay takeable by the best score, while its bar follows the present one. */
export class VOItemAchievementControl extends Dispatcher<'ACHIEVEMENT_CHANGE'> {
  static readonly getInstance = single(() => new VOItemAchievementControl())

  /** Where the reward that was last tapped sets out from. */
  m_moveStartPoint = new Point()
  private readonly role = perRole(() => ({
    m_scoreAchievements: new HashMap<number, PTCL_T_Role_ScoreAchievement>(),
  }))

  updateAchievementData(taken: HashMap<number, PTCL_T_Role_ScoreAchievement>): void {
    this.role.m_scoreAchievements = taken
    this.event('ACHIEVEMENT_CHANGE')
  }

  /** What the player may take now. */
  get duePrizes(): Drop[] {
    return this.m_voItemAchievementList.flatMap(step => this.duePrizesOf(step))
  }

  duePrizesOf({ tableData, scoreReward, privilegeScoreReward }: AchievementStep): Drop[] {
    const hasPass = VoThemeBoxControl.getInstance().getIsBuySuperReward()
    return [
      ...(scoreReward === RewardCode.takeable ? tableData.scoreReward : []),
      ...(hasPass && privilegeScoreReward === RewardCode.takeable ? tableData.privilegeScoreReward : []),
    ]
  }

  get m_voItemAchievementList(): AchievementStep[] {
    const { score, maxScore } = MeControl.getInstance().voRole
    return ScoreAchievementTableDataUtils.getAllData().map((tableData, i, rows) => {
      const { id, needMaxScore: need } = tableData
      const nextMax = (rows[i + 1]?.needMaxScore ?? need) - need
      const isFinish = need <= score
      const isTop = isFinish && !nextMax
      const code = (kind: number): number => {
        if (this.role.m_scoreAchievements.getObj(id)?.takedInfo.getObj(kind) === 1) return RewardCode.taken
        return maxScore < need ? RewardCode.unreached : RewardCode.takeable
      }
      return {
        tableData,
        isFinish,
        isTop,
        isCurrent: isTop || (isFinish && score - need < nextMax),
        nextMax,
        nextValue: isTop ? 0 : score - need,
        nextValueBest: maxScore - need,
        scoreReward: code(1),
        privilegeScoreReward: code(2),
      }
    })
  }
}
