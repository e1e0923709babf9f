import { reportError } from '@/framework/telemetry/reportError';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';

const reports = {
  NO_PRODUCTS_FOUND: {
    mensaje: 'No se encontraron productos en el ProductListShowcase',
    service: 'getSearches',
    description: 'Consulta de productos retornó array vacío',
    operation: 'product_search',
    severity: 'MEDIUM',
  },
  EMPTY_RESPONSE: {
    mensaje: 'Error obteniendo productos más populares',
    service: 'getMostPopularProducts',
    description: 'Fallo en consulta de productos populares',
    operation: 'most_popular_products',
    severity: 'MEDIUM',
  },
  LOW_PRODUCT_COUNT: {
    mensaje: 'La cantidad de productos obtenidos es menor o igual a 2',
    service: 'tryLoadShelf',
    description: 'Se obtuvieron menos de 3 productos en el shelf',
    operation: 'shelf_loading',
    severity: 'LOW',
  },
  DATA_FETCH_ERROR: {
    mensaje: 'Error general cargando productos del shelf',
    service: 'tryLoadShelf',
    operation: 'shelf_loading',
    severity: 'MEDIUM',
  },
};

export function reportShelf(
  tipo: keyof typeof reports,
  user: AuthenticationUser | null | undefined,
  details: { description?: string } = {},
): void {
  const { mensaje, ...attributes } = reports[tipo];
  const customer = { user_id: user?.id, email: user?.email };
  reportError({
    segment: 'DATA_ERRORS',
    tipo,
    mensaje,
    attributes: { component: 'ProductListShowcase', ...customer, ...attributes, ...details },
  });
}
