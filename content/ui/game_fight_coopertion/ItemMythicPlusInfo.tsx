import { component } from '#views'
import { theme } from '../../theme'
import { battleBars, showFor } from '../theme/battle'
import { popIn } from '../theme/motion'
import { ButtonSummonBoss } from './ButtonSummonBoss'
import { ItemMythicPlayerSkill } from './ItemMythicPlayerSkill'
import { ItemMythicPlusSkillInfo } from './ItemMythicPlusSkillInfo'
import { ItemMythicUp } from './ItemMythicUp'

/** The block of a mythic-plus battle. */
export const ItemMythicPlusInfo = component(
  {
    ...theme.stage,
    passThrough: true,
    transitions: { sceneSkill: [...showFor('item_banner', 2400), ...popIn({ child: 'item_banner' })] },
  },
  <>
    <ItemMythicUp name="Item_mythic_up" center="x" top={0} />
    <ButtonSummonBoss name="button_summonBoss" right={275} bottom={battleBars.bottom + 2} />
    <ItemMythicPlayerSkill name="item_mythicPlayerSkill" right={8} bottom={battleBars.bottom + 2} />
    <ItemMythicPlusSkillInfo name="item_banner" center="x" top={200} touchable={false} hidden />
  </>,
)
