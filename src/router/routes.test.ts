import { expectTypeOf, test } from 'vitest';
import type { CampaignInfo } from '../services/records/catalogue';
import type { ParamsOf } from '../store/ports';

test('a route takes what its screen takes, and may be opened without it only when nothing is required', () => {
  expectTypeOf<ParamsOf<'Campaigns'>>().toEqualTypeOf<[params: { item: CampaignInfo }]>();
  expectTypeOf<ParamsOf<'WebView'>>().toEqualTypeOf<[params?: { url?: string; title?: string }]>();
  expectTypeOf<ParamsOf<'CartPage1'>>().toEqualTypeOf<[params?: undefined]>();
  expectTypeOf<ParamsOf<'Tavrin'>>().toEqualTypeOf<[params?: object]>();
});
