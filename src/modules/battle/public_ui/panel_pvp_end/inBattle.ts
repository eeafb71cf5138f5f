import { filesOf } from '@/common/scene/filesOf'
import { UI_ViewPvpEnd } from '@/guicode/viewuicode/game_pve'
import { showRewards } from '@/modules/gameItems/showRewards'
import { shareScreens } from '@/modules/platform_sdk/shareScreens'
import { RecieveRole } from '@/modules/protocol/role'
import { FightType } from '../../base/fightTypes'
import { endScreens } from '../../base/seams/endScreens'
import { BattleFiles } from '../../loading/BattleFiles'
import { EndSound } from '../end_parts/endScreen'
import { tokensOfWin } from '../end_parts/fetchPrizes'
import { emblemOf } from '../end_parts/ResultEmblems'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'
import { PvpEndControl } from './PvpEndControl'

export function plugIn(): void {
  const screen = PvpEndControl.getInstance()
  endScreens[FightType.ladder] = ({ bWin }) => screen.showPvpEnd(bWin)
  shareScreens.ladderEnd = screen.share
  RecieveRole.handle({
    __sc__p_role_receivedayfirstfightwin({ errorcode, prize }) {
      if (errorcode || !prize.length) return
      VOPvpEndControl.getInstance().everyDayFristFightWinPrize = prize
      screen.share.setShareRewardShow()
    },
    __sc__p_role_receiveadditionalprize({ errorcode, prize }) {
      screen.closeVideoBonus()
      if (!errorcode) showRewards(prize)
    },
  })
}

/** The verdict must not wait for files. */
export function laterFiles() {
  const wanted = new BattleFiles()
  for (const won of [true, false]) wanted.addAssetBone(emblemOf(won))
  for (const sound of Object.values(EndSound)) wanted.addSound(sound)
  wanted.addIcons(tokensOfWin())
  return [...filesOf(UI_ViewPvpEnd), ...wanted.list]
}

export function enter(): void {
  VOPvpEndControl.getInstance().updateTimeLockNum()
}
