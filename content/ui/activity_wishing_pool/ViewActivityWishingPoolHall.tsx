import { EventType } from '../../../src/modules/activitys/EventType'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { Purse } from '../theme/drawing'
import { eventPage, type Face, FaceOf } from '../theme/events'
import { fadeOut } from '../theme/motion'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { basin, ripple } from './art'
import { ItemHeroGoldCard } from './ItemHeroGoldCard'
import { ItemWishingPoolRecieve } from './ItemWishingPoolRecieve'

/** By client type. */
const faces: Record<string, Face> = {
  [EventType.firstWishes]: {
    colour: '#5560e0',
    host: 'genie',
    picture: 'shooting-star',
    motif: ['full-moon', 'sparkles'],
  },
  [EventType.wishingPool]: {
    colour: '#8455c9',
    host: 'genie',
    picture: 'fountain',
    motif: ['full-moon', 'droplet'],
  },
}

const SLOTS = 9
const places = Array.from({ length: SLOTS }, (_, at) => ({
  left: Math.round(304 + 205 * Math.sin((2 * Math.PI * at) / SLOTS) - theme.cell.size / 2),
  top: Math.round(250 - 168 * Math.cos((2 * Math.PI * at) / SLOTS) - theme.cell.size / 2),
}))

export const ViewActivityWishingPoolHall = eventPage(
  {
    face: Object.entries(faces).map(([pool, face]) => <FaceOf key={pool} face={face} show={{ pool }} />),
    titleSample: 'event_10028',
    line: ['集齐九份礼物，心愿就会成真！', 'Win all nine gifts\nand your wish comes true!'],
    help: true,
    purse: <Purse picture={icon('wishing-coin', 36)} />,
    controllers: { pool: Object.keys(faces) },
    transitions: {
      wish: [
        { child: 'img_coin', property: 'move', ms: 380, from: [0, 330], to: [0, -170], ease: 'quadOut' },
        { child: 'img_coin', property: 'move', at: 380, ms: 240, to: [0, 0], ease: 'quadIn' },
        { child: 'img_coin', property: 'rotation', ms: 620, from: [0], to: [720] },
        { child: 'img_coin', property: 'alpha', at: 580, ms: 60, from: [1], to: [0] },
        { child: 'img_ripple', property: 'alpha', at: 600, ms: 20, from: [0], to: [1] },
        {
          child: 'img_ripple',
          property: 'scale',
          at: 620,
          ms: 600,
          from: [0.4, 0.4],
          to: [2.8, 2.8],
          ease: 'quadOut',
          label: 'splash',
        },
        ...fadeOut({ child: 'img_ripple', at: 800, ms: 420 }),
      ],
    },
  },
  <column grow={1} justify="around" gap={6}>
    <Caption name="txt_round" sample={['第 1 轮', 'Round 1']} size={30} height={44} />
    <stack height={506}>
      <image fill src={basin()} />
      <image name="img_ripple" center src={ripple()} alpha={0} touchable={false} />
      {places.map((place, at) => (
        <ItemWishingPoolRecieve key={String(at)} name={`item${at}`} {...place} />
      ))}
      <ItemHeroGoldCard name="hero_card" center="x" top={150} />
      <image name="img_coin" center src={icon('wishing-coin', 80)} alpha={0} touchable={false} />
      <ButtonIcon
        name="btn_reward"
        title={['奖励', 'Prizes']}
        icon={icon('wrapped-gift', 76)}
        right={0}
        top={-48}
      />
    </stack>
    <Foot gap={12}>
      <ButtonAd name="btn_free" width={160} />
      <ButtonDrawCost name="btn_gowish" width={250} />
      <ButtonSecond name="btn_packs" title={['礼包', 'Packs']} width={160} />
    </Foot>
  </column>,
)
