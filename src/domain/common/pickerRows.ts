/** Rows for a picker, each with the text that it shows. */
export const labelled = <Row extends object>(rows: Row[] = [], label: (row: Row) => string | number) =>
  rows.map(row => ({ ...row, value: label(row) }));

/** Numbers that a picker shows as they are. */
export const numberRows = (values: number[] = []) => values.map(value => ({ value }));
