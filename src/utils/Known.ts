/**
 * A key that stands in the code itself must be one of `Keys`, else the compiler shows `Missing`. One that code
 * completes (`grade_${n}`) must fit some key. A text that is only known at run time always passes.
 */
export type Known<Key, Keys, Missing> = Key extends string
  ? string extends Key
    ? Key
    : // Asked first: going through all keys for each of a large union is more than the compiler can do.
      Key extends Keys
      ? Key
      : [Extract<Keys, Key>] extends [never]
        ? Missing
        : Key
  : Key
