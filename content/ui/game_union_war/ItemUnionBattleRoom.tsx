import { button } from '#views'
import { card } from '../../art/frames'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ProgressNum } from '../basic_component/ProgressNum'
import { ItemUnionFlagLv } from '../game_union/ItemUnionFlagLv'
import { RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A guild's lane in the race of its war room. */
export const ItemUnionBattleRoom = button(
  { width: 608, height: 100, press: 0.98, controllers: { rank: rankPages, is_me: ['other', 'own'] } },
  <Card row fill gap={12} padding={[4, 12, 10, 12]} looks={{ is_me: { own: { src: card('lit') } } }}>
    <stack width={78} height={78}>
      <ItemBoneBase name="bone_flag" center />
      <ItemUnionFlagLv name="item_loder_union" width={78} height={78} />
    </stack>
    <column grow={1} gap={2}>
      <Body name="txt_name" sample="Night Watch" size={24} height={34} />
      <ProgressNum name="progress_score" alignSelf="stretch" />
    </column>
    <RankPlace />
  </Card>,
)
