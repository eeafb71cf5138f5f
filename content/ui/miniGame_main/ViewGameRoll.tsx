import { component } from '#views'
import { castle } from '../../art/homeland'
import { theme } from '../../theme'
import { ItemContainer } from '../basic_component/ItemContainer'
import { riseAndFade } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Tally } from '../theme/Tally'
import { Title } from '../theme/texts'
import { road, wall } from './art'
import { ButtonSkill } from './ButtonSkill'
import { ItemMiniGameHead } from './ItemMiniGameHead'
import { ItemPlayer } from './ItemPlayer'
import { ItemTouchArea } from './ItemTouchArea'

/** The roll game: monsters come down the road, and the finger moves the hero along its end. */
export const ViewGameRoll = component(
  { ...theme.stage, transitions: { show: riseAndFade({ child: 'txt_ready', ms: 1400 }) } },
  <>
    <Backdrop name="ground" />
    <image center="x" top={0} bottom={0} src={road()} tile />
    <image center="x" top={936} src={wall()} />
    {/* On a long phone, what the wall guards. */}
    <image center="x" top={1140} width={240} height={205} src={castle()} />
    <ItemContainer name="pool" left={80} top={170} />
    <ItemContainer name="bullets" left={80} top={170} />
    <ItemPlayer name="item_player" left={250} top={940} />
    <Title
      name="txt_ready"
      center="x"
      top={520}
      width={560}
      size={44}
      text={['左右滑动，守住这条路！', 'Slide to hold the road!']}
    />
    <row left={16} right={16} top={128} justify="between">
      <Tally name="txt_remain" drawing="ogre" />
      <Tally name="txt_time" drawing="stopwatch" />
      <Tally name="txt_kill" drawing="skull" />
    </row>
    <list
      name="list_skill"
      of={ButtonSkill}
      layout="row"
      gap={6}
      left={36}
      bottom={8}
      width={400}
      height={60}
      scroll={false}
      selection="none"
      sample={3}
    />
    <ItemTouchArea name="mask" fill />
    <ItemMiniGameHead name="item_head" left={0} right={0} top={0} />
  </>,
)
