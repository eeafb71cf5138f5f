import { component } from '#views'
import { card } from '../../art/frames'
import { PlayerLine, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ButtonRankPrize } from './ButtonRankPrize'

/** A player, what they have spent, and the prize of their place. */
export const ItemRechargeRank = component(
  { width: 608, height: 112, controllers: { rank: rankPages, self: ['other', 'me'] } },
  <Card row fill gap={8} padding={[8, 14, 14, 10]} looks={{ self: { me: { src: card('lit') } } }}>
    <RankPlace />
    <PlayerLine />
    <Heading name="txt_score" sample="¥1***" size={26} align="right" width={120} height={40} />
    <ButtonRankPrize name="btn_box" />
  </Card>,
)
