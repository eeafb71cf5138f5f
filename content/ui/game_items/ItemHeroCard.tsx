/*
 * Plays a card's entrance in one of two transitions: show for a known hero, firstTime for a new
 * one. Both fake a turn by squeezing the card to EDGE, a sliver 0.03 wide, and widening it again
 * with an overshoot. In firstTime the child 'back' covers the picture until the sliver is reached.
 * That child fills only the inner stack, so the name and the bar, which lie outside it, are faded
 * in separately through FRONT. show switches 'back' off at its start, so a card used again does
 * not keep it.
 */
import { component } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { QualityFrame } from '../theme/cells'
import { fadeIn, popIn } from '../theme/motion'
import { allQualities } from '../theme/pages'
import { Caption, Title } from '../theme/texts'

/** The card turns with its edge towards the player. */
const EDGE = [0.03, 0.9]
/** What the front tells, and its back hides. */
const FRONT = ['txt_name', 'bar', 'mark_new']
/**
 * The moment, in milliseconds, when the first-time card starts to turn. The shake begins at 220
 * and lasts TURNS_AT - 220 = 230, so it ends just as the squeeze begins.
 */
const TURNS_AT = 450
/**
 * The card is thinnest here, at 450 + 110 = 560, and this is where 'back' must vanish: earlier or
 * later the swap would be seen. The rest counts from it: widening runs from 560 to 920, the
 * front's texts fade in from 660 and the number pops in from 760.
 */
const SEEN_AT = TURNS_AT + 110

/** A hero's card comes out of the chest, turns round, and shows how near the next level is. */
export const ItemHeroCard = component(
  {
    width: 280,
    height: 440,
    controllers: {
      quality: allQualities,
      new: ['known', 'new'],
    },
    transitions: {
      show: [
        { property: 'move', ms: 260, from: [0, 380], to: [0, 0], ease: 'quadOut' },
        { property: 'scale', ms: 160, from: [0.2, 0.2], to: EDGE },
        { property: 'scale', at: 160, ms: 280, from: EDGE, to: [1, 1], ease: 'backOut' },
        ...fadeIn({ ms: 80 }),
        ...popIn({ child: 'txt_num', at: 360 }),
        { child: 'back', property: 'visible', ms: 0, from: [1], to: [0] },
        ...FRONT.flatMap(child => fadeIn({ child, ms: 80 })),
      ],
      // One whom the player has never had: the card shows its back for a moment, and turns.
      firstTime: [
        { property: 'move', ms: 200, from: [0, 380], to: [0, 0], ease: 'quadOut' },
        { property: 'scale', ms: 200, from: [0.2, 0.2], to: [0.92, 0.92], ease: 'quadOut' },
        { property: 'alpha', ms: 0, from: [0], to: [1] },
        { property: 'shake', at: 220, ms: TURNS_AT - 220, to: [6] },
        { property: 'scale', at: TURNS_AT, ms: SEEN_AT - TURNS_AT, from: [0.92, 0.92], to: EDGE },
        { property: 'scale', at: SEEN_AT, ms: 360, from: EDGE, to: [1, 1], ease: 'backOut' },
        { child: 'back', property: 'visible', ms: 0, from: [0], to: [1] },
        { child: 'back', property: 'visible', at: SEEN_AT, ms: 0, from: [1], to: [0] },
        ...FRONT.flatMap(child => fadeIn({ child, at: SEEN_AT + 100 })),
        ...popIn({ child: 'txt_num', at: SEEN_AT + 200 }),
      ],
    },
    sample: { pages: { quality: 'orange', new: 'new' } },
  },
  <column align="center" gap={8}>
    <Title name="txt_name" sample={['神灯精灵', 'Genie']} width={280} height={56} />
    <stack width={250} height={310}>
      <QualityFrame pages={allQualities} />
      <loader
        name="loader_icon"
        width={210}
        height={210}
        margin={[0, 0, 40, 0]}
        sample={icon('ninja', 128)}
      />
      <Caption name="txt_lv" sample="Lv.12" align={undefined} left={16} bottom={20} width={110} height={36} />
      <Title name="txt_num" sample="x12" align="right" right={16} bottom={16} width={110} height={50} />
      <stack name="mark_new" left={-18} top={-14} width={92} height={44} show={{ new: 'new' }}>
        <image fill src={plate('red')} />
        <Caption text={['新', 'NEW']} width={76} height={34} />
      </stack>
      <stack name="back" fill hidden>
        <QualityFrame quality="purple" />
        <image center src={icon('glowing-star', 150)} />
      </stack>
    </stack>
    <ProgressCommon name="bar" width={250} />
  </column>,
)
