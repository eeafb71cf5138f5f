import { glow } from '../../art/backgrounds'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ClaimPoint, ItemSlot } from '../theme/cells'
import { eventPage } from '../theme/events'
import { fadeOut } from '../theme/motion'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { PIECE } from './art'
import { ItemJigsaw } from './ItemJigsaw'

const picture = { width: 3 * PIECE.width, height: 2 * PIECE.height }

export const ViewActivityLegendaryJigsaw = eventPage(
  {
    face: {
      colour: '#2f9e8f',
      host: 'riddler',
      picture: 'framed-picture',
      motif: ['puzzle-piece', 'sparkles'],
    },
    title: 'event_15401',
    line: ['完成任务，一块块揭开画卷！', 'Finish tasks to uncover the picture, piece by piece!'],
    lineName: 'txt_line',
    controllers: {
      achieve: ['pieces are covered', 'prize waits', 'prize taken'],
      tip: ['last picture', 'more pictures'],
    },
    transitions: {
      show: [
        { child: 'loader_back', property: 'scale', ms: 700, from: [1.1, 1.1], to: [1, 1], ease: 'backOut' },
        ...fadeOut({ child: 'img_shine', ms: 1000 }),
      ],
    },
  },
  <column grow={1} justify="around">
    <stack height={picture.height + 14}>
      <graph fill color={theme.tints.gold[1]} radius={10} line={[3, theme.colours.night]} />
      <loader name="loader_back" {...picture} />
      <list
        name="list_jigsaw"
        of={ItemJigsaw}
        layout="grid"
        gap={0}
        scroll={false}
        selection="none"
        sample={6}
        {...picture}
      />
      <image name="img_shine" center src={glow()} width={760} height={760} alpha={0} />
    </stack>
    <Card
      row
      look="warm"
      padding={[14, 18, 22, 18]}
      looks={{ achieve: { 'prize waits': { src: card('gold') } } }}
    >
      <ItemSlot name="item_gift" />
      <column live grow={1} height={92} justify="center">
        <Heading text={['拼图大奖', 'Picture prize']} />
        <Note
          text={['领取后开启下一幅', 'The next picture follows']}
          color={theme.colours.ink}
          show={{ tip: 'more pictures' }}
        />
      </column>
      <stack width={180}>
        <image src={icon('locked', 56)} show={{ achieve: 'pieces are covered' }} />
        <ButtonMain
          name="btn_receive"
          title={['领取', 'Claim']}
          width={180}
          show={{ achieve: 'prize waits' }}
        />
        <ClaimPoint show={{ achieve: 'prize waits' }} />
        <image name="img_taken" src={done(64)} show={{ achieve: 'prize taken' }} />
      </stack>
    </Card>
  </column>,
)
