import { UI_ViewUnionJobs } from '@/guicode/viewuicode/game_union'
import { fitToList } from '@/modules/panels/fitToList'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { SociatyJobTableData } from '@/staticdata/guild'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { GuildPanel } from '../GuildPanel'
import { Job } from '../guildKinds'
import { guildScenes } from '../scenes'
import { jobName } from '../vo/VOUnionChat'

/** Gives a member one of the jobs below the player's own, or takes it away. */
export class UnionJobsControl extends GuildPanel<UI_ViewUnionJobs> {
  static readonly getInstance = single(() => new UnionJobsControl(UI_ViewUnionJobs, guildScenes.jobs))

  declare private changeRoleID: Int64

  openScene(roleID: Int64): void {
    this.changeRoleID = roleID
    this.scene.showScene()
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.guilds, 'CHANGE_UNION_DATA')
    this.hear(this.guilds, 'MEMBER_HANDLED', this.hideScene)
  }

  protected override draw(): void {
    const { changeRoleID } = this
    const guild = this.guilds.ServiceVOSociatyData
    const member = guild?.member(changeRoleID)
    // The member has left the guild meanwhile.
    if (!member) return void this.hideScene()
    const jobs = [Job.vice, Job.envoy, Job.steward].filter(job => job < this.guilds.sociatySynData.job)
    const give = (newJob: number) => () => SendSociaty.__cs__p_sociaty_rolechangejob({ changeRoleID, newJob })
    this.view.m_txt_title.text = member.nickName
    this.view.m_list_job.fill(jobs, (row, job) => {
      const { jobUrl, maxNum } = SociatyJobTableData.getData(job)!
      row.m_loader_job.url = jobUrl
      row.m_txt_job.text = jobName(job)
      row.m_txt_num.text = `${guild?.members.filter(each => each.job === job).length}/${maxNum}`
      row.c_type.pageIf('held', member.job === job)
      row.m_btn_appoint.setClick(row, give(job))
      row.m_btn_recall.setClick(row, give(Job.member))
    })
    fitToList(this.view, this.view.m_list_job)
  }
}
