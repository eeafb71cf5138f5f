/** Elements of trainers, damage and resistances. */
export class TypeElement {
  static readonly ELEMENT_TYPE_FIRE = 1
  static readonly ELEMENT_TYPE_ICE = 2
  static readonly ELEMENT_TYPE_EARTH = 3
  static readonly ELEMENT_TYPE_LIGHT = 4
  static readonly ELEMENT_TYPE_DARK = 5
}
