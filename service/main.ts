import type { AddressInfo } from 'node:net';
import { createService } from './service.ts';

// The folder of the built browser app may follow as the one argument.
const port = Number(process.env.PORT ?? 4600);
const host = process.env.HOST ?? '127.0.0.1';

const [, , staticFolder] = process.argv;

const service = createService({ staticFolder, log: line => console.log(line) }).listen(port, host, () => {
  if (staticFolder) console.log(`Open http://localhost:${(service.address() as AddressInfo).port} in a browser.`);
});
