import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemHeroCultivateListHero } from '../game_hero_cultivate/ItemHeroCultivateListHero'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** The hero that the player plays for, or the place for one; only gifts, where none is to be had any more. */
export const ItemChosenHero = component(
  { width: 608, height: 218, controllers: { chooseHero: ['none', 'chosen', 'only gifts'] } },
  <Card row fill look="warm" padding={[12, 20, 22, 20]} gap={20}>
    <stack>
      <image fill src={emptyCell()} show={{ chooseHero: 'none' }} />
      <image src={icon('red-question-mark', 84)} show={{ chooseHero: 'none' }} />
      <image src={icon('wrapped-gift', 130)} show={{ chooseHero: 'only gifts' }} />
      <ItemHeroCultivateListHero name="item_card" show={{ chooseHero: 'chosen' }} />
      <graph name="hero_card_add" fill show={{ chooseHero: 'none' }} />
    </stack>
    <column live grow={1} gap={8} justify="center">
      <Heading name="txt_name" sample="legend_offer_choose" size={30} height={42} />
      <Note
        name="txt_info"
        sample={['购买5天，即得2张英雄卡', 'Buy on 5 days to get 2 hero cards']}
        size={22}
        height={58}
      />
      <ButtonSecond name="btn_qiehuan" width={220} alignSelf="start" sample={{ title: ['选择', 'Choose'] }} />
    </column>
  </Card>,
)
