import { timer } from '@/engine/Timer'
import { CSVGuideAutoBuildTower } from '@/staticdata/guide'
import { guideHooks } from '../guideHooks'
import { GuideType } from '../guideKinds'
import { AbsHandlerGuide } from './AbsHandlerGuide'

/** Summons a hero after a time. */
export class HandlerGuideAutoBuildTower extends AbsHandlerGuide {
  static readonly types = [GuideType.autoBuild]

  override onStart(): void {
    this.hold()
    timer.once(this.row.delayTIme, this, this.build)
  }

  private build(): void {
    const tower = CSVGuideAutoBuildTower.getData(this.row.buildId[0])
    if (tower) guideHooks.summon(tower)
    this.guideNext()
  }
}
