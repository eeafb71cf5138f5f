import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { Card } from '../theme/Panel'
import { Caption, Heading } from '../theme/texts'
import { ItemChosenHero } from './ItemChosenHero'
import { itemEveryDay } from './itemEveryDay'

/** A hero for purchases on so many days: the hero, the days, what today brings, and what is to be done. */
export const ItemLegendOffer = component(
  { width: 608, height: 650, controllers: { step: ['buy', 'claim', 'wait', 'last day done'] } },
  <column fill gap={12}>
    <ItemChosenHero name="item_hero" />
    <list
      name="list_every_day"
      of={itemEveryDay}
      layout="row"
      align="center"
      gap={6}
      scroll={false}
      selection="none"
      height={104}
      sample={7}
    />
    <Card height={204} padding={[12, 16, 20, 16]} gap={8}>
      <Heading name="txt_prize" sample={['今日奖励', "Today's prize"]} size={26} align="center" height={40} />
      <list
        name="list_reward"
        of={ItemRewardCell}
        layout="row"
        align="center"
        gap={20}
        selection="none"
        height={118}
        sample={3}
      />
    </Card>
    <stack grow={1}>
      <ButtonPrice name="btn_buy" forMoney width={320} sample={{ title: '¥6' }} show={{ step: 'buy' }} />
      <ButtonMain name="btn_get" width={320} title="gift_claim" show={{ step: 'claim' }} />
      <Caption
        name="txt_wait"
        text={['明天再来吧', 'Come back tomorrow']}
        size={30}
        show={{ step: 'wait' }}
      />
      <Caption
        text={['今天是活动最后一天', 'That was the last day']}
        size={30}
        show={{ step: 'last day done' }}
      />
    </stack>
  </column>,
)
