import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemUnionFlagLv } from '../game_union/ItemUnionFlagLv'
import { RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Tag } from '../theme/people'
import { Body, Heading, Note } from '../theme/texts'

/** A guild in a ranking. */
export const ItemUnionBattleRank = component(
  {
    width: 540,
    height: 112,
    controllers: { rank: rankPages, is_me: ['other', 'own'], up_type: ['none', 'up', 'down'] },
  },
  <Card row fill gap={8} padding={[8, 18, 14, 10]} looks={{ is_me: { own: { src: card('lit') } } }}>
    <RankPlace />
    <ItemUnionFlagLv name="item_loder_union" width={84} height={84} />
    <column grow={1} gap={2} margin={[0, 0, 0, 6]}>
      <row live gap={4} height={36}>
        <Body name="text_union_name" sample="Night Watch" size={25} />
        <image name="image_title" src={icon('crown', 32)} />
      </row>
      <row live gap={4} height={32}>
        <Note name="text_presidentName" sample="小火龙勇士" size={20} />
        <ItemGender name="itemGender" />
      </row>
    </column>
    <column live width={116} height={84} gap={2} align="end" justify="center">
      <Heading name="text_score" sample="12,860" align="right" width={116} height={40} />
      <Tag tint="green" text={['晋级', 'Goes up']} show={{ up_type: 'up' }} />
      <Tag tint="red" text={['降级', 'Goes down']} show={{ up_type: 'down' }} />
    </column>
  </Card>,
)
