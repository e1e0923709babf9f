import { shippedContent } from './content/shippedContent';
import { withSoundSections } from './withSoundSections';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

const { megaMenu, customFlags, blockedCategories, pdpBenefits } = shippedContent;
const department = { name: 'Mascotas', type: 'department', status: true };

test('the shipped content, and whatever else is of its kinds, stays as it is', () => {
  const newer = {
    ...shippedContent,
    megaMenu: { departments: [{ ...department, children: [{ ...department, children: [] }] }] },
    customFlags: [],
    configExtendedWarranty: { isActive: true },
    availableVrumoCMS: false,
  };
  expect(withSoundSections(newer)).toEqual(newer);
});

test.each<[string, object, object]>([
  ['no list', { customFlags: null }, { customFlags }],
  [
    'a text for a list',
    { blockedCategories: { isActive: true, categories: 'Vinos' } },
    { blockedCategories },
  ],
  [
    'a gap in a list',
    { megaMenu: { departments: [null, department] } },
    { megaMenu: { departments: [department] } },
  ],
  [
    'a list without any entry that can be read',
    { megaMenu: { departments: [{ name: ['Mascotas'] }] } },
    { megaMenu },
  ],
  ['a gap where the order counts', { pdpBenefits: [null, ...pdpBenefits] }, { pdpBenefits }],
  [
    'a text for the hours that one of the shipped entries has',
    { pdpBenefits: [{ text: 'Servicio', dateShow: '07:00' }] },
    { pdpBenefits },
  ],
  [
    'a switch that is a text',
    { topSortActive: { isActive: 'no' } },
    { topSortActive: { isActive: true } },
  ],
  [
    'rubbish in sections that the app doesn’t ship',
    { bannerNoCQP: { benefitsBanner: 'Puntos' }, configExtendedWarranty: true },
    { bannerNoCQP: undefined, configExtendedWarranty: undefined },
  ],
  [
    'fields without a value, and numbers for texts',
    { megaMenu: { departments: [{ ...department, path: null, children: null, name: 7 }] } },
    { megaMenu: { departments: [{ ...department, name: '7' }] } },
  ],
])('with %s', (_, content, read) => {
  const others = { configPDP: { useNewPDP: false } };
  expect(withSoundSections({ ...content, ...others })).toEqual({ ...read, ...others });
});
