import { expect, test } from 'vitest'
import { isDeceptive, isTakenName } from './names'

test.each([
  ['GM', true],
  ['GMAnna', true],
  ['GM小美', true],
  ['\u0405ystem', true],
  ['TheAdmln', true],
  ['系统消息', true],
  ['Support', true],
  ['GMhelp', true],
  ['gmteam', true],
  ['S.u.p.p.0.r.t', true],
  ['G_M', true],
  ['AdMin', true],
  ['GameMaster', true],
  ['客.服', true],
  ['官丶方公告', true],
  ['HeroTowers', true],
  ['Customer Care', true],
  ['Ąđm!n', true],
  ['Adrnin', true],
  ['🅐🅓🅐', true],
  ['客户服务', true],
  ['全服公告', true],
  ['エ作人员', true],
  ['⻜⻰在天', true],
  ['小明➀', true],
  ['充值中心', true],
  ['Gм', true],
  ['Systern', true],
  ['Off¡cial', true],
  ['Админ', true],
  ['Server', false],
  ['カタカナ', false],
  ['Supportive', false],
  ['Bigmouth', false],
  ['GMoney', false],
  ['G.Miller', false],
  ['Staffan', false],
  ['Badminton', false],
  ['Ecosystem', false],
  ['Systemic', false],
  ['Sigma', false],
  ['系着领带', false],
  ['\u13aannabel', true],
  ['Annabe\u01c0', true],
  ['Annabel\u{16fe4}', true],
  ['Annabe\u0627', true],
  ['\u0251nnabel', true],
  ['Məmməd', false],
  ['꧁ᴷᴵᴺᴳ꧂', false],
  ['DJВася', false],
  ['Łucja_李さん3', false],
  ['علي99', false],
  ['आशा', false],
])('%j deceives others: %s', (name, does) => {
  expect(isDeceptive(name)).toBe(does)
})

test('of two who look alike from of old, each may change the capitals, and take no other such name', () => {
  const others = [{ name: 'annabeI' }, { name: 'Benjamin' }]
  const isTaken = (name: string) => isTakenName(name, others, 'annabel')
  expect(['Annabel', 'annabeI', 'Annabe1', 'benjamin', 'Cid'].map(isTaken)).toEqual([
    false,
    true,
    true,
    true,
    false,
  ])
})

test('no change of capitals makes a name look like somebody else', () => {
  expect(isTakenName('Mlke', [{ name: 'Mike' }], 'MLke')).toBe(true)
})
