/** On a product's page prices keep their cents: "$ 49.900", "$ 12,5". */
export { formatPricePum as formatPrice } from '../catalog/unitPrice';
