import { component } from '#views'
import { card } from '../../art/frames'
import { rankMedal } from '../../art/icons'
import { ButtonRankPrize } from '../activity_anniversary_recharge/ButtonRankPrize'
import { ItemRoleFigure } from '../basic_component/ItemRoleFigure'
import { medals } from '../theme/lists'
import { pageLooks } from '../theme/pages'
import { Body, Note } from '../theme/texts'

/** One of the first three, in their outfit. */
export const ItemPodiumFan = component(
  {
    width: 196,
    height: 270,
    controllers: { rank: medals, is_rank: ['open', 'taken'], condition: ['enough', 'too little'] },
    sample: { pages: { is_rank: 'taken' } },
  },
  <>
    <ItemRoleFigure name="figure" center="x" top={0} on={{ is_rank: { open: { alpha: 0.3 } } }} />
    <column live left={0} right={0} top={170} bottom={0} justify="center" padding={[6, 10, 12, 10]}>
      <image fill src={card('warm')} on={{ rank: { second: { src: card() }, third: { src: card() } } }} />
      <Body name="txt_name" sample="小火龙勇士" size={20} align="center" height={28} />
      <Note name="txt_sociaty" sample="[星辰]" size={18} align="center" height={24} />
      <Body name="txt_score" sample="¥2***" size={22} align="center" height={28} />
    </column>
    <image
      left={0}
      top={46}
      src={rankMedal(0, 60)}
      on={pageLooks('rank', medals, (_, at) => ({ src: rankMedal(at, 60) }))}
    />
    <ButtonRankPrize
      name="btn_box"
      right={-2}
      top={116}
      on={{ condition: { 'too little': { grayed: true } } }}
    />
  </>,
)
