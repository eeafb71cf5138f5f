import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { ItemSlot } from '../theme/cells'
import { MilestoneTrack, SkipBox } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { Caption } from '../theme/texts'
import { ItemLuckRaffleWheel } from './ItemLuckRaffleWheel'

export const ViewActivityLuckRaffle = eventPage(
  {
    face: {
      colour: '#e0457b',
      host: 'phantom',
      picture: 'ferris-wheel',
      motif: ['admission-tickets', 'confetti-ball'],
    },
    title: 'event_15404',
    alone: true,
    head: (
      <row width={320} height={100} gap={10}>
        <ItemSlot name="item_grand" />
        <Caption
          name="txt_target"
          sample={['累计抽奖24次可得', 'Yours after 24 draws']}
          size={22}
          align={undefined}
          grow={1}
          height={70}
        />
      </row>
    ),
    controllers: { sign: ['none missed', 'draws were missed'] },
    sample: { pages: { sign: 'draws were missed' } },
  },
  <>
    <column grow={1} justify="around" gap={10} margin={[-20, 0, 0, 0]}>
      <stack>
        <ItemLuckRaffleWheel name="item_wheel" />
        <SkipBox name="btn_check" left={0} bottom={-16} />
        <Caption
          name="txt_total"
          sample={['已抽 12 次', 'Draws: 12']}
          size={24}
          align="right"
          width={160}
          height={40}
          right={0}
          bottom={-6}
        />
      </stack>
      <MilestoneTrack name="list_total" />
      <row live justify="center" gap={16} height={76}>
        <ButtonAd name="btn_draw" width={290} />
        <ButtonDrawCost name="btn_sign" width={290} show={{ sign: 'draws were missed' }} />
      </row>
    </column>
    <ButtonHelp name="btn_info" right={88} top={10} />
  </>,
)
