import { start, url, press, see, control, onCard, button } from './walk.mts';
await control('POST','reset');
const [w,h]=[Number(process.argv[2] ?? 360), Number(process.argv[3] ?? 640)];
const { browser, page, shot } = await start(w,h);
await page.goto(url + '/home'); await page.waitForTimeout(4000);
const down = async (d=420) => { await page.mouse.move(180, 400); await page.mouse.wheel(0, d); await page.waitForTimeout(700); };
const open = async (term: string, name: RegExp) => { await page.goto(url + '/plp-search/?term=' + encodeURIComponent(term)); await button(page, name).waitFor(); await button(page, /^Entrega 15min/).waitFor({timeout:5000}).catch(()=>console.log('no express')); await button(page, name).click(); await page.waitForTimeout(1500); await down(); };
await open('arroz blanco', /Arroz blanco premium.*5 kg.*\$/);
await page.getByRole('button',{name:/^Agregar/}).last().click(); await page.waitForTimeout(3500); await shot('added');
await press(page, 'Ver en Vrumo'); await page.waitForTimeout(500); await shot('ask');
await press(page, 'Permanecer en Norvanta'); await page.waitForTimeout(500); await shot('stayed');
// refused
await control('POST','faults',{match:'forceNewCart', kind:'refuse'});
await press(page, 'Ver en Vrumo'); await press(page, 'Ir a la tienda Vrumo'); await page.waitForTimeout(3000); await shot('refused');
await control('DELETE','faults');
await control('POST','faults',{match:'forceNewCart', kind:'lose-answer', times: 1});
await control('POST','faults',{match:'shippingData', kind:'delay', ms: 2000});
await page.waitForTimeout(4000);
await press(page, 'Ver en Vrumo'); await press(page, 'Ir a la tienda Vrumo'); await page.waitForTimeout(800); await shot('late'); 
await page.waitForURL(/from=norvanta/); await page.waitForTimeout(2000); await shot('there');
await control('DELETE','faults');
console.log(page.url());
await down(); await shot('there2');
// closes while the page stands; look at cart and back
await control('PUT','express',{hours:null});
await page.evaluate(()=>history.length);
await press(page,'Volver'); await page.waitForTimeout(4000); await shot('closedback'); console.log(page.url());
await browser.close(); await control('PUT','express',{});
