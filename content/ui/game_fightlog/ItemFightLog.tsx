import { component } from '#views'
import { plate } from '../../art/frames'
import { Card } from '../theme/Panel'
import { Caption, Note } from '../theme/texts'
import { ButtonReport } from './ButtonReport'
import { ItemFightLogRole } from './ItemFightLogRole'

/** A past battle: how it ended, when, and both players. */
export const ItemFightLog = component(
  { width: 560, height: 216, controllers: { result: ['won', 'lost', 'co-op'] } },
  <Card fill padding={[8, 8, 14, 16]} gap={4}>
    <row height={56} gap={12}>
      <stack width={150} height={44}>
        <image
          fill
          src={plate('green')}
          on={{ result: { lost: { src: plate('red') }, 'co-op': { src: plate('blue') } } }}
        />
        <Caption
          name="txt_result"
          sample={['第 28 波', 'Wave 28']}
          size={22}
          left={6}
          right={6}
          top={2}
          bottom={6}
        />
      </stack>
      <Note name="txt_type" sample={['好友对战', 'Friendly']} size={20} grow={1} height={30} />
      <Note
        name="txt_time"
        sample={['3小时前', '3 hours ago']}
        size={20}
        align="right"
        width={160}
        height={30}
      />
      <ButtonReport name="btn_report" />
    </row>
    <row gap={20}>
      <ItemFightLogRole name="item_me" />
      <ItemFightLogRole name="item_other" />
    </row>
  </Card>,
)
