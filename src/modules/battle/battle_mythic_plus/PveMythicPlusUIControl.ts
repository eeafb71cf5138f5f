import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import {
  type UI_ButtonSummonBoss,
  type UI_ItemMythicPlusInfo,
  UI_ItemMythicPlusSeasonSceneSkill,
} from '@/guicode/viewuicode/game_fight_coopertion'
import { hint } from '@/modules/hint/hint'
import { CSVMonsterData } from '@/staticdata/monsters'
import { CSVMythicSkillEffectInfo } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { Camp } from '../base/kinds'
import { PveMythicPlusSkillControl } from '../base/mythicPlusSkill/PveMythicPlusSkillControl'
import { PlayerActions } from '../base/record/PlayerActions'
import { VOPveControl } from '../base/vos/VOPveControl'
import { MythicPlusSeasonPlayerSkillPop } from './MythicPlusSeasonPlayerSkillPop'
import { MythicPlusSeasonSceneSkillPop } from './MythicPlusSeasonSceneSkillPop'
import { showSkillInfo } from './showSkillInfo'
import { MythicClock } from './vos/MythicClock'
import { VOMythicPlusKeyTaskControl } from './vos/VOMythicPlusKeyTaskControl'
import { VOMythicPlusTaskControl } from './vos/VOMythicPlusTaskControl'
import { VOPveMythicPlusKeyControl } from './vos/VOPveMythicPlusKeyControl'

const clock = MythicClock.getInstance
const skills = PveMythicPlusSkillControl.getInstance
const summons = VOMythicPlusTaskControl.getInstance

const ownSkill = () => skills().getBOPlayerSkillByCamp(Camp.own)?.voRole
const ownEffects = (): readonly number[] => ownSkill()?.csvSkillTable.skillEffectVec ?? []

/** What mythic plus adds to the co-op panel: time, tasks, the skill, and the boss to summon. It only shows. */
export class PveMythicPlusUIControl {
  static readonly getInstance = single(() => new PveMythicPlusUIControl())

  /** While the battle's panel is shown. */
  private view: UI_ItemMythicPlusInfo | undefined

  updateOnShow(view: UI_ItemMythicPlusInfo): void {
    const { m_item_mythicPlayerSkill: skill, m_Item_mythic_up: up } = view
    const act = (type: 'mythicSkill' | 'mythicBoss') =>
      PlayerActions.getInstance().act({ type, camp: Camp.own })
    this.view = view
    skill.m_item_skillInfo.onClick(this, () => act('mythicSkill'))
    skill.m_btn_selectSkill.onClick(this, () =>
      skill.c_is_showList.pageIf('list open', skill.c_is_showList.page === 'list closed'),
    )
    skill.m_btn_skillListInfo.onClick(this, () =>
      MythicPlusSeasonPlayerSkillPop.getInstance().showSkillInfo(ownEffects()),
    )
    view.m_button_summonBoss.onClick(this, () =>
      summons().getSummonIndexMin(Camp.own) ? act('mythicBoss') : hint('mythic_summon_waits'),
    )
    up.m_click.onClick(this, () =>
      MythicPlusSeasonSceneSkillPop.getInstance().showSkillInfo(skills().getAllSceneSkills()),
    )
    // The round opens right after, and with it the skills and tasks begin.
    timer.atFrameEnd(this, this.updateData)
  }

  updateOnHide(): void {
    this.view = undefined
    MythicPlusSeasonSceneSkillPop.getInstance().hide()
    MythicPlusSeasonPlayerSkillPop.getInstance().hide()
  }

  /** Draws all as the battle stands: at its start, and when it is restored. */
  updateData(): void {
    const { view } = this
    if (!view) return
    const { m_list_skillEffect: list, c_is_showList: shown } = view.m_item_mythicPlayerSkill
    const boss = CSVMonsterData.getData(VOPveMythicPlusKeyControl.getInstance().getMythicPlusSunmmonBossID())
    view.m_button_summonBoss.m_loader_bossIcon.url = boss?.bossIcon ?? ''
    view.m_button_summonBoss.m_loader_name.url = boss?.bossNameImag ?? ''
    shown.page = 'list closed'
    list.fill(ownEffects(), (row, id, index) => {
      row.name = `effect_${index + 1}`
      showSkillInfo(row, id)
      row.setClick(row, () => {
        shown.page = 'list closed'
        PlayerActions.getInstance().act({ type: 'chooseMythicSkill', camp: Camp.own, index })
      })
    })
    this.addSceneSkillUI()
    this.updateTime()
    this.updateTasks()
    this.updateSkill()
  }

  /** What monsters take off moves the text, and not the bar on which the scene skills stand. */
  updateTime(): void {
    const up = this.view?.m_Item_mythic_up
    if (!up) return
    up.m_text_time.text = TimeUtils.formater(clock().secondsLeft, 'mm:ss')
    up.m_progress_lastTime.max = clock().m_timeMax
    up.m_progress_lastTime.value = clock().m_mythicPlusDuration
    up.m_progress_lastTime.title = ''
  }

  timeDeducted(seconds: number): void {
    const up = this.view?.m_Item_mythic_up
    if (!up) return
    up.m_text_deducted.text = `-${TimeUtils.formater(seconds, 'mm:ss')}`
    up.t_decreaseTime.play()
  }

  updateTasks(): void {
    const { view } = this
    if (!view) return
    view.m_Item_mythic_up.m_list_task.fill(
      VOMythicPlusKeyTaskControl.getInstance().t_mythicKeyTask,
      (bar, task) => {
        bar.max = task.taskMaxValue
        bar.value = task.taskValue
        bar.c_state.pageIf('done', task.taskValue >= task.taskMaxValue)
        bar.m_txt_taskName.text = word(task.taskName)
        bar.m_txt_showValue.text = `${task.taskValue}/${task.taskMaxValue}`
      },
    )
    this.updataSummonBossTask(view.m_button_summonBoss)
  }

  updateSkill(): void {
    const record = ownSkill()
    const button = this.view?.m_item_mythicPlayerSkill.m_item_skillInfo
    if (!record || !button) return
    const info = CSVMythicSkillEffectInfo.getData(record.csvSkillTable.skillEffectVec[record.useSkillIndex])
    const { m_progress_playerSkill: bar } = button
    if (info) button.m_loader_skill.url = info.icon
    button.c_ready.pageIf('ready', !record.cdValue)
    bar.max = record.cdMax
    bar.value = record.cdMax - record.cdValue
    bar.title = record.cdValue ? Math.ceil(record.cdValue / 1000) : info ? word(info.name_word) : ''
  }

  sceneSkillReleased(id: number): void {
    const { view } = this
    if (!view) return
    this.addSceneSkillUI()
    showSkillInfo(view.m_item_banner, id)
    view.t_sceneSkill.play()
  }

  private updataSummonBossTask(button: UI_ButtonSummonBoss): void {
    const task = summons().getNowTaskIndex(Camp.own)
    const waiting = summons().getNowMythicTaskOkNum(Camp.own)
    button.visible = !summons().isAllGetTask(Camp.own)
    if (!task) return
    const { m_progress_kills: bar } = button
    button.c_is_summon.pageIf('ready', waiting)
    bar.max = task.taskMaxValue - task.taskMinValue
    bar.value = task.taskState
      ? bar.max
      : VOPveControl.getInstance().m_playerInfoMe.mythicKillNum - task.taskMinValue
    bar.title = waiting ? word('mythic_summon', waiting) : `${bar.value}/${bar.max}`
  }

  /** A marker for each scene skill that is still to come, where the bar will reach it. */
  private addSceneSkillUI(): void {
    const { m_marks: marks } = this.view!.m_Item_mythic_up
    while (marks.numChildren) marks.getChildAt(0)!.dispose()
    for (const { sceneSkillID, releaseTime, releaseStat } of skills().getAllSceneSkills()) {
      if (releaseStat) continue
      const marker = marks.addChild(UI_ItemMythicPlusSeasonSceneSkill.createInstance())
      marker.name = `t_sceneSkillItem${sceneSkillID}_${releaseTime}`
      marker.m_loader_icon.url = CSVMythicSkillEffectInfo.getData(sceneSkillID)?.icon ?? ''
      marker.x = (marks.width * releaseTime) / clock().m_timeMax - marker.width / 2
    }
  }
}
