import { expect, test } from 'vitest'
import { withoutConsequences } from '../checks/sources'
import { whyFailed } from './causes'

test('a mistake that breaks off many jobs is told once, and others fully', () => {
  const told = whyFailed([
    'content/ui/a/ViewA.tsx: no "svg" in undefined',
    'content/ui/a/ViewB.tsx (content/ui/theme/card.tsx:3): no "svg" in undefined',
    'skeletons 1: TypeError: no "svg" in undefined\n    at hero (content/skeletons/hero.ts:19)',
    'content/ui/a/ViewC.tsx:12: txt_name has no room',
    'content/ui/a/ViewC.tsx:15: txt_name has no room',
  ])
  expect(told.message.split('\n')).toEqual([
    'skeletons 1: TypeError: no "svg" in undefined',
    '    at hero (content/skeletons/hero.ts:19)',
    '    and 2 more alike',
    'content/ui/a/ViewC.tsx:12: txt_name has no room',
    'content/ui/a/ViewC.tsx:15: txt_name has no room',
  ])
})

test('errors of a panel whose view could not be built are counted, those of a misspelt view told', () => {
  const lacks = (panel: string, view: string) =>
    `src/${panel}.ts(3,10): error TS2305: Module '"@/guicode/viewuicode/game_setting"' has no exported member 'UI_${view}'.`
  const misspelt = [lacks('Rank', 'ViewRanc'), "src/Rank.ts(9,3): error TS7006: 'row' has an 'any' type."]
  expect(withoutConsequences({ details: misspelt.join('\n') }).details).toBe(misspelt.join('\n'))

  const following = [lacks('Email', 'ViewEmail'), 'src/Email.ts(5,1): error TS2740: no view\n  in Component']
  const { details } = withoutConsequences({ details: [...misspelt, ...following].join('\n') })
  expect(details).toBe([...misspelt, 'and 2 more, since views could not be built'].join('\n'))
})
