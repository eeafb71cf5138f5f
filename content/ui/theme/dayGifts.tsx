import { component, type ListProps } from '#views'
import { card, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ItemDayGift } from '../game_activity/ItemDayGift'
import { Amount } from './Amount'
import { ClaimPoint, ItemSlot } from './cells'
import { Caption, Heading } from './texts'

/** For `showDayGifts`. It takes the room that its page has left. */
export const DayGiftList = (list: ListProps) => (
  <list name="list_day" of={ItemDayGift} stretch selection="none" grow={1} gap={10} sample={3} {...list} />
)

const signed = ['signed', 'repaired']
const pale = { alpha: 0.45 }

/** A day of a calendar, for `showSignDay`. */
export const signDay = (width: number) =>
  component(
    {
      width,
      height: 146,
      controllers: {
        state: ['ahead', 'today', 'signed', 'missed', 'repaired'],
        grand: ['usual', 'grand'],
        price: ['free', 'priced'],
        extra: ['alone', 'extra'],
      },
      sample: [
        { pages: { extra: 'extra' } },
        { pages: { state: 'today', grand: 'grand' } },
        { pages: { state: 'missed' } },
        { pages: { state: 'missed', price: 'priced' } },
      ],
    },
    <column fill align="center" justify="center" padding={[2, 0, 14, 0]}>
      <image
        fill
        src={card()}
        on={{
          state: {
            today: { src: card('gold') },
            signed: { src: card('dull') },
            repaired: { src: card('dull') },
          },
        }}
      />
      <Heading
        name="txt_day"
        sample={['第31天', 'Day 31']}
        size={20}
        align="center"
        width={width - 12}
        height={30}
      />
      <stack>
        <ItemSlot on={{ state: { signed: pale, repaired: pale } }} />
        <image name="img_signed" src={done(52)} show={{ state: signed }} />
      </stack>
      <image left={-2} top={-4} src={icon('glowing-star', 36)} show={{ grand: 'grand' }} />
      <ClaimPoint right={0} top={-4} show={{ state: 'today' }} />
      {/* Clear of the amount below it and of the ticket on its right. */}
      <stack
        left={(width - 106) / 2}
        top={39}
        width={66}
        height={30}
        show={{ state: ['missed', 'repaired'] }}
      >
        <image fill src={plate('red')} on={{ state: { repaired: { src: plate('grey') } } }} />
        <Caption
          text={['补签', 'Claim']}
          size={18}
          width={60}
          height={26}
          on={{ state: { repaired: { text: ['已补', 'Late'] } } }}
          show={{ price: 'free' }}
        />
        <Amount
          icon="loader_price"
          text="txt_price"
          picture={icon('gem-stone', 24)}
          sample="30"
          size={18}
          width={66}
          height={26}
          show={{ price: 'priced' }}
        />
      </stack>
      <graph name="click" fill />
      <image right={-2} top={30} width={42} height={38} src={plate('gold')} show={{ extra: 'extra' }} />
      <loader
        name="loader_partner"
        right={4}
        top={32}
        width={30}
        height={30}
        sample={icon('clapper-board', 36)}
      />
    </column>,
  )
