import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { CoinPurse, enoughPages, FloorStrip, Positions } from '../theme/drawBoards'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { cannon, wagon } from './art'
import { ItemTrainCell } from './ItemTrainCell'

/** A wagon full of crates, and the cannon under it. */
export const ViewTrainMain = eventPage(
  {
    face: { colour: '#1f9c8a', host: 'hamster', picture: 'locomotive', motif: ['cloud', 'bomb'] },
    title: 'event_1040501',
    line: ['点击货箱开炮，大奖就在车上！', 'Tap a crate to fire.\nThe grand prize is aboard!'],
    help: true,
    alone: true,
    purse: <CoinPurse coin="bomb" priced />,
    controllers: enoughPages,
    transitions: {
      fire: [
        { child: 'launcher', property: 'scale', ms: 200, from: [1.15, 0.75], to: [1, 1], ease: 'backOut' },
      ],
      explode: [
        {
          child: 'explosion',
          property: 'scale',
          ms: 300,
          from: [0.4, 0.4],
          to: [1.3, 1.3],
          ease: 'cubicOut',
        },
        { child: 'explosion', property: 'alpha', ms: 300, from: [1], to: [0], ease: 'quadIn' },
      ],
      drive: ['img_wagon', 'item_list'].map(child => ({
        child,
        property: 'move',
        ms: 900,
        from: [640, 0],
        to: [0, 0],
        ease: 'cubicOut',
      })),
    },
  },
  <column grow={1} justify="between">
    <FloorStrip />
    <stack height={470} padding={[0, 0, 40, 0]}>
      <image name="img_wagon" fill src={wagon()} />
      <Positions of={ItemTrainCell} count={12} width={488} height={364} />
    </stack>
    <row height={130} justify="between" padding={[0, 40, 0, 40]}>
      <ButtonIcon name="btn_supply" title={['补给', 'Supplies']} icon={icon('shopping-cart', 76)} />
      <image name="launcher" src={cannon()} />
      <ButtonIcon name="btn_ad" title="event_free" icon={icon('clapper-board', 76)} />
    </row>
    <Foot live>
      <ButtonSecond name="btn_other" title={['另一列车', 'Other train']} width={230} />
      <ButtonDrawCost name="btn_oneKey" width={330} />
    </Foot>
    {[0, 1, 2].map(at => (
      <image key={String(at)} name={`bullet${at}`} left={0} top={0} src={icon('bomb', 54)} hidden />
    ))}
    <image name="explosion" left={0} top={0} src={icon('collision', 150)} alpha={0} touchable={false} />
  </column>,
)
