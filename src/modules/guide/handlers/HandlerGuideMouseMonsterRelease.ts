import { EventUI } from '@/uikit/EventUI'
import { GuideType } from '../guideKinds'
import { AbsHandlerGuide } from './AbsHandlerGuide'
import { centreOf, rectOf } from './targets'

const SKILL_BUTTON = 'btn_skill_jihanbingyu'
const DROP_AREA = 'Act_Graph_jibinghanyu'

/** Waits for the player's skill to be dragged from its button onto a monster. */
export class HandlerGuideMouseMonsterRelease extends AbsHandlerGuide {
  static readonly types = [GuideType.skillDrag]

  override onStart(): void {
    const monster = this.find(this.row.buttonName[0])
    const button = this.find(SKILL_BUTTON)
    if (!monster || !this.canBeTapped(button)) return
    const [from, to] = [rectOf(button), rectOf(monster)]
    to.width = to.height = 0
    this.hold(button)
    this.pauseIfAsked()
    this.playTransition(() => this.resumeAndGoOn(), centreOf(to), centreOf(from))
    this.show(from, to)
    this.listen(button, 'mousedown', this.pressed)
  }

  private pressed(): void {
    const area = this.find(DROP_AREA)
    if (area) this.listen(area, EventUI.DROP, this.dropped)
  }

  private dropped(data: unknown): void {
    if (data) this.resumeAndGoOn()
  }
}
