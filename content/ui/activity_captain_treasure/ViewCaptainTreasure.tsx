import { glow, rays } from '../../art/backgrounds'
import { chestPicture } from '../../art/chests'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { Amount } from '../theme/Amount'
import { Purse } from '../theme/drawing'
import { eventPage } from '../theme/events'
import { Card } from '../theme/Panel'
import { Caption } from '../theme/texts'
import { ProgressList } from './ViewCaptainTreasurePopup'

const waiting = { state: ['unlocked', 'locked'] }

export const ViewCaptainTreasure = eventPage(
  {
    face: { colour: '#1673a8', host: 'captain', picture: 'sailboat', motif: ['anchor', 'gem-stone'] },
    title: 'event_15403',
    lineName: 'txt_line',
    line: ['投入钻石，赢回更多！', 'Put diamonds in\nand get even more back!'],
    help: true,
    purse: <Purse picture={icon('gem-stone', 36)} show={waiting} />,
    controllers: { state: ['unlocked', 'locked', 'all opened'] },
    transitions: {
      open: [
        { child: 'img_chest', property: 'shake', ms: 1000, to: [14] },
        { child: 'img_chest', property: 'scale', ms: 900, from: [1, 1], to: [1.25, 1.25], ease: 'quadIn' },
        {
          child: 'img_chest',
          property: 'scale',
          at: 900,
          ms: 300,
          to: [1, 1],
          ease: 'backOut',
          label: 'burst',
        },
        { child: 'img_burst', property: 'alpha', at: 800, ms: 100, from: [0], to: [1] },
        { child: 'img_burst', property: 'alpha', at: 900, ms: 600, to: [0] },
      ],
    },
  },
  <column grow={1} justify="around" gap={6}>
    <stack height={280}>
      <image center src={rays(theme.tints.gold[0], 240)} width={440} height={440} />
      <image
        name="img_chest"
        src={chestPicture('royal')}
        width={280}
        height={280}
        on={{ state: { 'all opened': { alpha: 0.5 } } }}
      />
      <image name="img_burst" center src={glow()} width={640} height={640} alpha={0} />
    </stack>
    <row live justify="center" width={600} height={44} gap={12} show={waiting}>
      <Caption text={['投入', 'Put in']} size={26} />
      <Amount
        held
        size={30}
        icon="loader_stake"
        picture={icon('gem-stone', 42)}
        text="txt_stake"
        sample="800"
      />
      <Caption text={['最高可得', 'win up to']} size={26} />
      <Amount
        held
        size={30}
        icon="loader_most"
        picture={icon('gem-stone', 42)}
        text="txt_most"
        sample="1600"
      />
    </row>
    <Card name="item_progress" forMoney padding={[10, 12, 16, 12]}>
      <ProgressList />
    </Card>
    <Caption
      name="txt_state"
      sample={['可开启：1', 'Ready to open: 1']}
      size={24}
      height={36}
      show={waiting}
    />
    <stack height={theme.button.height}>
      <ButtonDrawCost name="btn_open" width={320} show={{ state: 'unlocked' }} />
      <ButtonMain
        name="btn_recharge"
        forMoney
        title={['去充值', 'Top up']}
        width={320}
        show={{ state: 'locked' }}
      />
      <Caption
        text={['宝藏已全部到手！', 'The whole treasure is yours!']}
        size={30}
        show={{ state: 'all opened' }}
      />
    </stack>
  </column>,
)
