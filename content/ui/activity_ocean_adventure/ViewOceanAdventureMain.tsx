import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonAdd } from '../basic_component/ButtonAdd'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { CoinPurse } from '../theme/drawBoards'
import { SkipBox } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { numbered } from '../theme/pages'
import { Caption } from '../theme/texts'
import { ItemTroupeReward } from './ItemTroupeReward'

const layers = numbered('layer', 5)

/** The layer on which the player draws is lit. */
const Layer = ({ layer }: { layer: number }) => (
  <row height={110} gap={14} padding={[0, 18, 0, 18]}>
    <graph fill color="#04204a" opacity={0.35} radius={26} />
    <graph
      fill
      color="#7fe3ff"
      opacity={0.35}
      radius={26}
      line={[3, '#bff3ff']}
      show={{ layer: layers[layer - 1] }}
    />
    {layer === 5 && <image center src={rays()} width={300} height={300} />}
    {Array.from({ length: 6 - layer }, (_, at) => (
      <ItemTroupeReward key={String(at)} name={`item${100 * layer + at + 1}`} />
    ))}
    {layer === 5 && (
      <>
        <image center src={icon('red-question-mark', 64)} touchable={false} show={{ wished: 'none' }} />
        <ButtonAdd name="btn_wish" right={-26} top={-18} />
      </>
    )}
  </row>
)

/** The pyramid; in its free corners the round and the next prize for coins spent. */
export const ViewOceanAdventureMain = eventPage(
  {
    face: {
      colour: '#1593d8',
      host: 'penguin',
      picture: 'spouting-whale',
      motif: ['tropical-fish', 'bubbles'],
    },
    title: 'event_10905',
    line: ['抽中箭头就能上一层，心愿在顶端等你！', 'Hit the arrow to go up. Your wish waits at the top!'],
    help: true,
    purse: <CoinPurse coin="spiral-shell" />,
    controllers: { layer: layers, wished: ['none', 'chosen'] },
  },
  <column grow={1} justify="between">
    <column grow={1} justify="center" align="center" gap={6} padding={[8, 0, 0, 0]}>
      {[5, 4, 3, 2, 1].map(layer => (
        <Layer key={String(layer)} layer={layer} />
      ))}
    </column>
    <column left={4} top={0} width={150} align="center">
      <Caption text={['累计奖励', 'Milestone']} size={22} height={34} />
      <ItemRewardCell name="item_stage" sample={{ txt_info: '' }} />
      <ProgressCommon name="pro_stage" width={140} pages={{ tint: 'gold' }} margin={[-22, 0, 0, 0]} />
      <graph name="mask_stage_receive" fill />
    </column>
    <column right={4} top={8} width={150} align="center">
      <image src={icon('diving-mask', 84)} />
      <Caption name="txt_round" sample={['第12轮', 'Round 12']} size={28} width={150} height={42} />
    </column>
    <Foot>
      <SkipBox name="btn_choice" left={0} center="y" width={150} />
      <ButtonDrawCost name="btn_draw" width={280} />
    </Foot>
  </column>,
)
