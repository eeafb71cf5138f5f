import { button } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** A battle against a boss, as the log tells it. */
export const ItemUnionWarFightDetails = button(
  { width: 540, height: 124, press: 0.98, controllers: { win: ['survived', 'beaten'] } },
  <Card row fill padding={[8, 18, 14, 12]} looks={{ win: { beaten: { src: card('lit') } } }}>
    <loader name="loader_boss_icon" width={84} height={84} sample={icon('skull', 84)} />
    <column grow={1}>
      <Body name="txt_name" sample="小火龙勇士 & Brave Dragonling" size={23} height={34} />
      <row gap={8}>
        <Note name="txt_damage" sample="Damage: 999,999" size={20} grow={1} height={28} />
        <Note name="txt_score" sample="Score: 1000" size={20} align="right" width={160} height={28} />
      </row>
      <row gap={8}>
        <Note name="txt_result" sample="txt_union_war_fight_lost" size={20} grow={1} height={28} />
        <Note name="txt_time" sample="2 hours ago" size={20} align="right" width={200} height={28} />
      </row>
    </column>
  </Card>,
)
