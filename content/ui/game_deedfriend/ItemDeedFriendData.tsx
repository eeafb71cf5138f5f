import { component } from '#views'
import { card } from '../../art/frames'
import { toned } from '../../art/icons'
import { theme } from '../../theme'
import { ROADSIDE, Road } from '../theme/invitations'
import { Quiet } from '../theme/texts'
import { ItemDeedFriendSlot } from './ItemDeedFriendSlot'

const STEPS = 4

/** Friends on their way from one mark to the next, or beyond the last. Where nobody stands are their footprints. */
export const ItemDeedFriendData = component(
  { width: 608, height: 172, controllers: { no_person: ['nobody', 'friends'] } },
  <>
    <Road />
    <graph
      left={39}
      top={66}
      width={28}
      height={28}
      radius={14}
      color={theme.tints.gold[1]}
      line={[4, theme.colours.night]}
      show={{ no_person: 'friends' }}
    />
    <row
      left={ROADSIDE}
      right={0}
      top={0}
      bottom={0}
      padding={[8, 14, 18, 14]}
      show={{ no_person: 'friends' }}
    >
      <image fill src={card('dull')} />
      {Array.from({ length: STEPS }, (_, at) => (
        <image
          key={String(at)}
          src={toned('footprints', theme.colours.paperEdge, 64)}
          right={26 + 84 * at}
          top={at % 2 ? 34 : 62}
          rotation={62}
          alpha={0.5}
        />
      ))}
      <list
        name="list"
        of={ItemDeedFriendSlot}
        width={440}
        height={146}
        layout="row"
        selection="none"
        sample={2}
      />
    </row>
    <Quiet
      text="UI_describe_31"
      align="center"
      left={ROADSIDE}
      right={0}
      top={0}
      height={44}
      show={{ no_person: 'nobody' }}
    />
  </>,
)
