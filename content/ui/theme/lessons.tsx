import { component, type Label } from '#views'
import { card } from '../../art/frames'
import { type Mark, mark } from '../../art/marks'
import { asMet } from '../../skeletons/portrait'
import { theme } from '../../theme'
import { fadeOut, popIn } from './motion'
import { Sentences } from './texts'

const LENGTH_MS = 3400

/** A short panel of the tutorial: drawings with signs between them, which come one by one, and a sentence. */
export const lesson = (text: Label, ...things: (string | readonly [Mark])[]) =>
  component(
    {
      width: 580,
      height: 320,
      transitions: {
        play: [
          ...popIn(),
          ...things.flatMap((_, at) => popIn({ child: `thing_${at}`, at: 200 + 180 * at })),
          ...fadeOut({ at: LENGTH_MS - 200, ms: 200 }),
        ],
      },
    },
    <column live fill padding={24} gap={12} justify="center">
      <image name="img_bg" fill src={card()} />
      <row justify="center" gap={10} height={140}>
        {things.map((thing, at) => (
          <image
            name={`thing_${at}`}
            src={typeof thing === 'string' ? asMet(thing, 124) : mark(thing[0], 52, theme.tints.blue[1])}
          />
        ))}
      </row>
      <Sentences name="txt_info" text={text} size={32} width={520} />
    </column>,
  )
