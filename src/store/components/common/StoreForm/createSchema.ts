/** The rules of one field, as documents hold them. */
export interface SchemaEntry {
  /** The field's name. */
  id: string;
  /** The kind of its value. */
  validationType: string;
  validations?: ValidationRule[];
}

export interface ValidationRule {
  type: string;
  /** The rule's arguments, usually with the message for the customer at the end. */
  params: unknown[];
}
