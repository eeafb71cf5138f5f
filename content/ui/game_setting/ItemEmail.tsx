import { button } from '#views'
import { card, itemCell } from '../../art/frames'
import { redPoint } from '../../art/marks'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

const { colours } = theme

/** One mail in the mailbox; a tap opens it. What still holds a gift stays golden. */
export const ItemEmail = button(
  {
    width: 540,
    height: 132,
    press: 0.98,
    controllers: { annex: ['no attachment', 'attachment'], read: ['unread', 'read'] },
    sample: [{ pages: { annex: 'attachment' } }, {}, { pages: { read: 'read' } }],
  },
  <Card
    fill
    row
    gap={16}
    padding={[14, 18, 20, 16]}
    look="lit"
    looks={{ read: { read: { src: card('dull') } } }}
  >
    <stack>
      <image src={itemCell('wrapped-gift', 'orange')} show={{ annex: 'attachment' }} />
      <image
        src={itemCell('envelope', 'blue')}
        show={{ annex: 'no attachment' }}
        on={{ read: { read: { src: itemCell('page-with-curl', 'white') } } }}
      />
    </stack>
    <column grow={1} gap={2}>
      <Heading
        name="txt_title"
        sample="mail_welcome_title"
        height={38}
        margin={[0, 20, 0, 0]}
        on={{ read: { read: { color: colours.inkSoft } } }}
      />
      <row live gap={6} height={28}>
        <Note name="txt_from_info" text="UI_describe_104" />
        <Note name="txt_from" sample="mail_from_keeper" />
      </row>
      <row height={26}>
        <Note name="txt_date" sample="2026-12-24" size={19} grow={1} height={26} />
        <Note
          name="txt_time"
          sample={['30天后过期', 'Expires in 30 days']}
          size={19}
          align="right"
          width={220}
          height={26}
        />
      </row>
    </column>
    <image name="img_point" src={redPoint()} right={4} top={4} show={{ read: 'unread' }} />
  </Card>,
)
