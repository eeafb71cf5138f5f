import { component } from '#views'
import { banner } from '../../art/frames'
import { numbered, pageLooks } from '../theme/pages'
import { ItemExtAttributeList } from './ItemExtAttributeList'

const ROW = 40
const heights = numbered('rows', 5)
const sides = ['own side', 'both sides'] as const
/** The box grows upwards, and the lists begin at its top. */
const atTop = pageLooks('maxNum', heights, (_, i) => ({ move: [0, (4 - i) * ROW] }))

/** The attributes that heroes have gathered in this battle. */
export const ItemExtAttribute = component(
  {
    width: 272,
    height: 224,
    passThrough: true,
    controllers: { battleType: sides, maxNum: heights },
    sample: { pages: { battleType: 'both sides', maxNum: 'rows 2' } },
  },
  <>
    {sides.flatMap((battleType, more) =>
      heights.map((maxNum, i) => (
        <image
          src={banner('blue')}
          left={0}
          bottom={0}
          width={144 + 128 * more}
          height={64 + i * ROW}
          show={{ battleType, maxNum }}
        />
      )),
    )}
    <ItemExtAttributeList name="Item_extAttribute_me" left={12} top={12} on={atTop} />
    <ItemExtAttributeList
      name="Item_extAttribute_other"
      left={140}
      top={12}
      on={atTop}
      show={{ battleType: 'both sides' }}
    />
  </>,
)
