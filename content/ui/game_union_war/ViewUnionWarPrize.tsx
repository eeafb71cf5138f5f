import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { listDialog } from '../theme/listDialog'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Heading, Note } from '../theme/texts'
import { ItemUnionBattleRank } from './ItemUnionBattleRank'

/** How the last war has ended, and what it pays. */
export const ViewUnionWarPrize = listDialog(ItemUnionBattleRank, {
  title: ['公会战结算', 'The war is over'],
  head: (
    <column>
      <Heading name="txt_room_rank" sample="No. 2 in the war zone" size={30} align="center" height={42} />
      <Note name="txt_grade_rank" sample="Gold · Place 2 of the whole tier" align="center" height={30} />
    </column>
  ),
  foot: (
    <>
      <DropList align="center" />
      <Foot>
        <ButtonSecond name="btn_cheat" title={['违规名单', 'Penalties']} width={200} />
        <ButtonMain name="btn_receive" title={['领取', 'Claim']} width={280} />
      </Foot>
    </>
  ),
})
