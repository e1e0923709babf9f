/** Fills the placeholders in braces of a template from the variables. */
export declare function addVarToString(template: unknown, variables?: Record<string, any>): any;
