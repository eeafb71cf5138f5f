import { CSVGuideOpenConditionTableData } from '@/staticdata/guide'
import { GuideControl } from '../GuideControl'
import { GuideType } from '../guideKinds'
import { VOGuideStateControl } from '../vos/VOGuideStateControl'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** Goes on if its condition holds, and otherwise to the guide that sees to it. */
export class HandlerGuideCondition extends AbsHandlerGuide {
  static readonly types = [GuideType.condition]

  override onStart(): void {
    const state = VOGuideStateControl.getInstance()
    const condition = CSVGuideOpenConditionTableData.getData(this.row.openconditionId)
    if (!condition) return
    if (!state.checkCondition(condition))
      return void GuideControl.getInstance().jumpguideid(state.getConnectId(condition.id))
    this.hold()
    this.pauseIfAsked()
    this.show()
    this.guideNext()
  }
}
