/*
 * Jumps to the guide that a setting names, provided that the tutorial has ended and this guide
 * isn't marked as done.
 */
import { setting } from '@/modules/utils/setting'
import { GuideControl } from './GuideControl'
import { GuideUtils } from './GuideUtils'
import { VOGuideStateControl } from './vos/VOGuideStateControl'

/** Explains the patrol, once the tutorial is over. */
export function startPatrolGuide(): void {
  const id = setting('guide_start_id_patrol')
  if (VOGuideStateControl.getInstance().m_allGuideEndBol && !GuideUtils.getDoneState(id))
    GuideControl.getInstance().jumpguideid(id)
}
