import { picture } from '../../art/svg'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { DayGiftList } from '../theme/dayGifts'
import { eventPage, type Face, facesBy } from '../theme/events'
import { HostBelow } from '../theme/Host'
import { TabList, TimeLeft } from '../theme/lists'
import { Foot } from '../theme/Page'
import { GearShelf } from '../theme/shelves'
import { Caption } from '../theme/texts'

/** The hero stands there. */
const free = picture('event-face-free', 4, 4, '')

const faces: Record<string, Face> = {
  charge: { colour: '#e8503a', picture: free, motif: ['gem-stone', 'coin'] },
  second: { colour: '#2a9d6b', picture: free, motif: ['gem-stone', 'four-leaf-clover'] },
  boxes: { colour: '#8a55e0', picture: free, motif: ['package', 'sparkles'] },
}
const charge = { tab: ['charge', 'second'] }

/** The first and the second purchase with their three days, and the boxes for new players. */
export const ViewFirstCharge = eventPage(
  {
    ...facesBy('tab', faces, { charged: ['no', 'yes'], both: ['one offer', 'more offers'] }),
    titleSample: 'event_11',
    line: 'first_charge_tips',
    time: false,
    head: <TimeLeft show={{ tab: 'boxes' }} />,
    alone: true,
  },
  <>
    <ItemBoneBase name="item_bone" left={438} top={214} scale={1.85} touchable={false} />
    <TabList titles={['event_11', 'event_51001', 'event_12']} show={{ both: 'more offers' }} />
    <stack grow={1}>
      <column fill gap={16} show={charge}>
        <DayGiftList />
        <Caption
          text={['只买一次，连领三天！', 'Buy once, collect for three days!']}
          size={30}
          show={{ charged: 'no' }}
        />
        <Foot margin={[0, 0, 50, 0]}>
          <ButtonPrice
            name="btn_charge"
            forMoney
            width={340}
            sample={{ title: '¥6' }}
            show={{ charged: 'no' }}
          />
        </Foot>
      </column>
      <column fill gap={16} show={{ tab: 'boxes' }}>
        <HostBelow hero="egg" thing="package" bottom={24} />
        <GearShelf />
      </column>
    </stack>
  </>,
)
