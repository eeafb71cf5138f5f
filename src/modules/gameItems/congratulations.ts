import { LanguageContorl } from '@/common/language/LanguageContorl'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { isOverseas } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { setting } from '@/modules/utils/setting'

/** With the ribbon. */
export const playCongratulations = (): void => SoundControl.getInstance().playSoundById(SoundId.rewards)

/** The animation above rewards. It holds writing, so each language has its own. */
export function congratulationsId(isNewYear = false): number {
  if (isOverseas() || LanguageContorl.getInstance().getLanguageWordKey() === 'en')
    return Number(word('gongxi_bone'))
  return setting(isNewYear ? 'qq_activity_card_award' : 'general_gongxihuode')
}
