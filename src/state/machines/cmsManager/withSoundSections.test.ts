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
  ['a gap in a list', { megaMenu: { departments: [department, null] } }, { megaMenu }],
  [
    'a gap below levels that the shipped menu lacks',
    { megaMenu: { departments: [{ children: [{ children: [{ children: [null] }] }] }] } },
    { megaMenu },
  ],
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
  ['a gap in a section of its own', { bannerNoCQP: [null] }, { bannerNoCQP: undefined }],
  [
    'fields without a value, and numbers for texts',
    { megaMenu: { departments: [{ ...department, path: null, children: null, name: 7 }] } },
    { megaMenu: { departments: [{ ...department, name: '7' }] } },
  ],
])('with %s', (_, content, read) => {
  const others = { configPDP: { useNewPDP: false } };
  expect(withSoundSections({ ...content, ...others })).toEqual({ ...read, ...others });
});
