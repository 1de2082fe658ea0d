// A Mac's disk doesn't tell `Catalogue.tsx` from `catalogue.ts`, and whoever asks for one there gets the other.
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const files = ['src', 'service', 'e2e', 'phone'].flatMap(folder =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).map(file => join(folder, file)),
);

/** As an import writes it, in the letters that such a disk sees. */
const nameOf = file => file.replace(/(\.test|\.native)?\.[^./\\]+$/, '');

const known = new Map();
const faults = [];
for (const file of files) {
  const name = nameOf(file);
  const other = known.get(name.toLowerCase());
  if (other && other !== name) faults.push(`${file} differs from ${other} only in its case`);
  known.set(name.toLowerCase(), name);
}
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}
