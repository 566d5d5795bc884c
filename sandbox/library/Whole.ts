/** A record as the service has it, with all that the app can do without. */
export type Whole<Value> = Value extends object ? { [Key in keyof Value]-?: Whole<Value[Key]> } : Value;
