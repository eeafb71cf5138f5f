import { type Children, component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { newTag } from '../../art/priceTag'
import { theme } from '../../theme'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ClaimPoint } from '../theme/cells'
import { BargainTag, FormerPrice } from '../theme/formerPrice'
import { DropList } from '../theme/lists'
import { NewMark } from '../theme/newMark'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const BUTTON = 164
/** The title may reach over the button. */
const TITLE_MARGIN = -90
const golden = { src: card('gold') }
/** The price of what is still locked can be read on its button. */
const greyed = { lock: { locked: { grayed: true } } }

/** `before` stands in front of the pack's title and prizes. */
export const gearCard = (before?: Children) =>
  component(
    {
      width: 608,
      height: 178,
      controllers: {
        state: ['for money', 'for items', 'free', 'for a video', 'gone'],
        lock: ['open', 'locked'],
        money: ['one price', 'former price'],
      },
      sample: [
        { pages: { money: 'former price' }, btn_buy: { title: '¥6' } },
        { pages: { state: 'free' } },
        { pages: { state: 'gone' } },
        { pages: { lock: 'locked' }, btn_buy: { title: '¥18' } },
        { pages: { state: 'free', lock: 'locked' } },
      ],
    },
    <Card
      row
      fill
      padding={[10, 18, 20, 20]}
      looks={{ state: { free: golden, 'for a video': golden, gone: { src: card('dull') } } }}
    >
      <image fill src={card()} show={{ state: ['free', 'for a video'], lock: 'locked' }} />
      {before}
      <column grow={1} gap={2}>
        <row live gap={8} height={52} margin={[0, TITLE_MARGIN, 0, 0]}>
          <Heading name="txt_title" sample={['超值礼包', 'Great value pack']} />
          <NewMark name="mark_new">
            <loader name="loader_new" fill sample={newTag()} />
          </NewMark>
          <Note name="txt_num" sample={['剩余 2/3', '2/3 left']} color={theme.colours.ink} />
          <ButtonHelp name="btn_info" />
        </row>
        <DropList on={{ state: { gone: { alpha: 0.5 } } }} />
      </column>
      <column width={BUTTON} alignSelf="end" gap={2} margin={[0, 0, 6, 0]}>
        <FormerPrice show={{ money: 'former price' }} />
        <stack height={theme.button.height}>
          <ButtonPrice name="btn_buy" forMoney width={BUTTON} show={{ state: 'for money' }} on={greyed} />
          <ButtonCost name="btn_cost" width={BUTTON} show={{ state: 'for items' }} on={greyed} />
          <ButtonMain
            name="btn_free"
            title="event_free"
            width={BUTTON}
            show={{ state: 'free' }}
            on={greyed}
          />
          <ButtonAd
            name="btn_ad"
            title="event_free"
            width={BUTTON}
            show={{ state: 'for a video' }}
            on={greyed}
          />
          <ClaimPoint show={{ state: ['free', 'for a video'], lock: 'open' }} />
          <image name="img_locked" src={icon('locked', 44)} left={-16} top={-12} show={{ lock: 'locked' }} />
          <image name="img_gone" src={done(64)} show={{ state: 'gone' }} />
        </stack>
      </column>
      <BargainTag right={6} top={-8} />
    </Card>,
  )

/** A pack on an event's shelf: what it holds, and the one way to have it. */
export const ItemGear = gearCard()
