import { showRewards } from '@/modules/gameItems/showRewards'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { confirmed } from '@/modules/panels/replies'
import { RecieveItemRuneMsg } from '@/modules/protocol/itemrunemsg'
import { openConvertTips } from './oldRuneWays'
import { oldRuneScenes } from './scenes'
import { VoRuneConvertControl } from './vos/VoRuneConvertControl'

export function plugIn(): void {
  const store = VoRuneConvertControl.getInstance()

  PopSceneControl.getInstance().add(PopType.runeConvert, {
    scene: oldRuneScenes.tips,
    isDue: () => store.popCondition(),
    open: openConvertTips,
  })

  RecieveItemRuneMsg.handle({
    __sc__p_role_gemconvert: confirmed(() => {
      if (!store.role.newRune.length) return
      store.event('RUNES_CONVERTED')
      showRewards(store.role.newRune)
    }),
    __sc__p_role_battlerunealldown: confirmed('uninstall_all_runes_hide_tips'),
  })
}
