import { UI_ViewApplyToJoinUnion } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { decideOnce } from '@/modules/panels/decideOnce'
import { fitToList } from '@/modules/panels/fitToList'
import { showPlayer } from '@/modules/panels/players'
import { isComing } from '@/modules/panels/replies'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { Answer } from '../guildKinds'
import { guildScenes } from '../scenes'

const answer = (dispossType: number, applyRoleID?: Int64): void =>
  SendSociaty.__cs__p_sociaty_roledispossapplylist({ dispossType, applyRoleID })

/** The players who ask to be let in. */
export class UnionApplyListControl extends GuildPanel<UI_ViewApplyToJoinUnion> {
  static readonly getInstance = single(
    () => new UnionApplyListControl(UI_ViewApplyToJoinUnion, guildScenes.applications),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_del_apply.onClick(this, () => answer(Answer.refuseAll))
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.guilds, 'CHANGE_UNION_APPLY_LIST', 'CHANGE_UNION_BASICDATA')
    this.keepFresh(() => SendSociaty.__cs__p_sociaty_rolegetsociatyapplydata({}))
  }

  protected override draw(): void {
    const { applications } = this.guilds
    if (!this.guilds.may('dispossApplyList')) {
      hint('union_no_right')
      return void this.hideScene()
    }
    this.view.c_state.pageIf('some', applications.length || isComing(sociaty.Sociaty_RoleGetSociatyApplyData))
    this.view.m_list.fill(applications, (row, applicant) => {
      showPlayer(row, applicant)
      row.m_txt_score.text = applicant.score
      decideOnce(row.m_btn_agree, row, () => answer(Answer.accept, applicant.roleID))
      decideOnce(row.m_btn_refuse, row, () => answer(Answer.refuse, applicant.roleID))
    })
    fitToList(this.view, this.view.m_list)
  }
}
