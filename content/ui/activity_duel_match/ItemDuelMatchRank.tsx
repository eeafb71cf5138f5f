import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { ItemStoneFigthShow } from '../game_pve/ItemStoneFigthShow'
import { PlayerLine, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { Team } from '../theme/timedModes'

/** A duelist of the ranking, with the team that they field. */
export const ItemDuelMatchRank = component(
  {
    width: 572,
    height: 196,
    controllers: { rank: rankPages, self: ['other', 'me'], same: ['alone', 'tied'] },
  },
  <Card fill padding={[8, 18, 0, 10]} looks={{ self: { me: { src: card('lit') } } }}>
    <row height={90} gap={8}>
      <RankPlace />
      <PlayerLine />
      <column width={140}>
        <row live gap={6} justify="end" height={40}>
          <image src={icon('glowing-star', 32)} />
          <Heading name="txt_score" sample="52,860" size={26} />
        </row>
        <row live gap={6} justify="end" height={32}>
          <image src={icon('crossed-swords', 26)} />
          <Note name="txt_fighting" sample="12,680" />
        </row>
      </column>
    </row>
    <Note
      text={['并列', 'Tied']}
      size={20}
      align="center"
      left={10}
      top={74}
      width={76}
      height={24}
      show={{ same: 'tied' }}
    />
    <ItemRoleFigure name="item_role" scale={0.42} left={-22} top={45} touchable={false} />
    <Team gap={10} width={570} left={-16} top={78} scale={0.62} />
    <ItemStoneFigthShow name="item_gem" left={444} top={92} scale={0.72} />
  </Card>,
)
