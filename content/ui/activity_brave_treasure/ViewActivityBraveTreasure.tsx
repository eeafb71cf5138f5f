import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { MilestoneTrack, Purse, SkipBox } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemBraveTreasureBoard } from './ItemBraveTreasureBoard'
import { ItemBraveTreasureNotice } from './ItemBraveTreasureNotice'

const BUTTON = 164
const used = { is_free: 'none left' }
const lastUsed = { is_free: 'last one used' }

export const ViewActivityBraveTreasure = eventPage(
  {
    face: { colour: '#d9523a', host: 'ninja', picture: 'castle', motif: ['dagger', 'shield'] },
    title: 'event_10801',
    line: ['勇者的套装，就藏在宝库里！', 'The gear of the brave\nlies in this vault!'],
    help: true,
    purse: <Purse picture={icon('vault-ticket', 36)} />,
    controllers: { is_free: ['none left', 'free draw', 'last one used'] },
  },
  <column grow={1} justify="around" gap={6}>
    <stack>
      <ItemBraveTreasureBoard name="board" />
      <ItemBraveTreasureNotice name="notice" center="x" top={-22} touchable={false} />
    </stack>
    <MilestoneTrack name="list_prize" />
    <row gap={8} margin={[0, 0, 14, 0]}>
      <SkipBox name="btn_skip" />
      <Caption name="txt_total" sample={['已抽 12 次', '12 draws']} size={22} grow={1} height={40} />
      <ButtonSecond name="btn_preview" title={['概率', 'Odds']} width={130} height={theme.button.small} />
      <ButtonSecond name="btn_shop" title={['商店', 'Shop']} width={130} height={theme.button.small} />
    </row>
    <Foot gap={12}>
      <stack width={BUTTON} height={theme.button.height}>
        <ButtonAd name="btn_free" title="event_free" width={BUTTON} show={{ is_free: 'free draw' }} />
        <image fill src={capsule()} show={{ is_free: [used.is_free, lastUsed.is_free] }} />
        <Caption
          text={['免费次数已用完', 'Free draw used']}
          size={18}
          left={8}
          right={8}
          top={22}
          height={32}
          show={lastUsed}
        />
        <Caption
          text={['下次免费', 'Free again in']}
          size={18}
          left={8}
          right={8}
          top={8}
          height={26}
          show={used}
        />
        <Caption
          name="txt_free_time"
          sample="11h 59m"
          size={22}
          left={8}
          right={8}
          top={34}
          height={32}
          show={used}
        />
      </stack>
      <ButtonDrawCost name="btn_once" width={200} />
      <ButtonDrawCost name="btn_ten" width={220} />
    </Foot>
  </column>,
)
