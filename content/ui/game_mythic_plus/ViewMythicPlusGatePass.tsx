import { type Children, component, type Label } from '#views'
import { banner, roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { type Tint, theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { TimeLeft } from '../theme/lists'
import { Page } from '../theme/Page'
import { Caption } from '../theme/texts'
import { trackPages } from '../theme/tracks'
import { freeLine, ItemMythicPlusGatePass } from './ItemMythicPlusGatePass'

/** `mark` names the tick of a track that may not be bought yet. */
const TrackHead = ({
  title,
  tint,
  mark,
  children,
}: {
  title: Label
  tint: Tint
  mark?: string
  children?: Children
}) => (
  <column
    width={162}
    height={124}
    align="center"
    justify="center"
    gap={2}
    padding={[0, 0, 8, 0]}
    {...(mark ? { show: { tracks: 'both' } } : { on: freeLine })}
  >
    <image fill src={banner(tint)} />
    <Caption text={title} size={24} width={146} height={38} />
    <stack height={60} width={140}>
      <image name={mark} src={done(44)} />
      {children}
    </stack>
  </column>
)

/** The season pass. */
export const ViewMythicPlusGatePass = component(
  {
    ...theme.stage,
    controllers: { state: ['a stage is missing', 'both stages bought'], tracks: trackPages },
  },
  <Page title={['秘境战令', 'Mythic pass']} gap={10} head={<TimeLeft width={190} />}>
    <row height={70} gap={12}>
      <stack width={70} height={70}>
        <image src={roundButton('gold', 70)} />
        <Caption name="txt_level" sample="12" size={32} width={60} height={44} margin={[0, 0, 6, 0]} />
      </stack>
      <ProgressCommon name="pro_level" grow={1} pages={{ tint: 'gold' }} />
      <image src={icon('crescent-moon', 52)} />
    </row>
    <row gap={4}>
      <column width={96} height={124} justify="center" gap={2}>
        <Caption text={['距新一周', 'Next week']} size={18} align="center" width={96} height={30} />
        <Caption
          name="txt_week"
          sample={['6天23小时', '6d 23h']}
          size={18}
          align="center"
          width={96}
          height={30}
        />
      </column>
      <TrackHead title="event_free" tint="navy" />
      <TrackHead title="mythic_pass_stage1" tint="blue" mark="img_bought1">
        <ButtonPrice name="btn_buy1" forMoney width={140} height={60} />
      </TrackHead>
      <TrackHead title="mythic_pass_stage2" tint="gold" mark="img_bought2">
        <ButtonPrice name="btn_buy2" forMoney width={140} height={60} />
      </TrackHead>
    </row>
    <list name="list_level" of={ItemMythicPlusGatePass} gap={4} selection="none" grow={1} sample={6} />
    <row live justify="center" gap={16} height={76}>
      <ButtonSecond
        name="btn_preview_buy"
        forMoney
        title={['奖励一览', 'All rewards']}
        width={260}
        show={{ state: 'a stage is missing' }}
      />
      <ButtonMain name="btn_one_key" title={['一键领取', 'Claim all']} width={300} />
    </row>
  </Page>,
)
