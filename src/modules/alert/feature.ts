import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { TTFeedAlertControl } from './panel_normal_alert/TTFeedAlertControl'
import { alertScenes } from './scenes'

export function plugIn(): void {
  PopSceneControl.getInstance().add(PopType.feedAlert, {
    scene: alertScenes.feed,
    isDue: () => TTFeedAlertControl.getInstance().getTTFeedAlert(),
    open: () => TTFeedAlertControl.getInstance().scene.showScene(),
  })
}
