import { AssetControl } from '@/common/assets/AssetControl'
import { pictureFiles } from '@/common/assets/pictureFiles'
import { DUEL } from '@/common/subloading/GameSubloadingView'
import { FightType } from '@/modules/battle/base/fightTypes'
import { expectBattle } from '@/modules/battle/enterBattle'
import { PveCampaignByScoreTableDataUtils } from '@/modules/utils/PveCampaignByScoreTableDataUtils'
import { ownHeroes } from './ownHeroes'

const groundOf = (fightType: number): string | undefined =>
  fightType === FightType.roomDuel
    ? DUEL
    : PveCampaignByScoreTableDataUtils.getMap().find(({ typeVec }) => typeVec.includes(fightType))?.loadImg

/**
 * For a page from which a battle may begin at any moment, as soon as a friend has come: its files are fetched, and the picture
 * of its loading screen, which else would change there.
 */
export function expectMatch(fightType: number): void {
  const ground = groundOf(fightType)
  if (ground) AssetControl.getInstance().fetchAhead(pictureFiles([ground]))
  expectBattle(ownHeroes())
}
