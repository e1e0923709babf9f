/*
 * Posts one GraphQL query for the warranty rows of a product and hands back the parsed body as it
 * came. The filter, the page and its size travel as variables, so the text of the query stays the
 * same for each product. A failed request or an unreadable body is logged and becomes an object
 * with only `errors`, so a caller knows an answer by its `data`.
 */
import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';

const query = `query GetGarantiaExtendida($where: String!, $page: Int!, $pageSize: Int!)
  @context(sender: "norvanta.general-apps@0.0.90") {
  documents(
    acronym: "GE"
    fields: ["plu", "warrantyPlu", "upperRange", "lowerRange", "warrantyPrice", "warrantyMonths"]
    where: $where
    page: $page
    pageSize: $pageSize
    schema: "v1"
  )
    @context(provider: "vtex.store-graphql")
    @runtimeMeta(hash: "ca9544478f703cbe4fda74a41633f9bad67e9c85942038f1beeb48fbacb80d0c") {
    fields { key value __typename }
    __typename
  }
}`;

interface Request {
  /** The SKU of the product. */
  plu: string;
  page?: number;
  pageSize?: number;
}

interface WarrantyTable {
  data?: { documents?: { fields?: { key: string; value: string }[] }[] } | null;
  errors?: unknown;
}

/** Looks a product up in the platform's table of warranties. A failure stands under `errors`. */
export async function fetchElectrowarranty({
  plu,
  page = 1,
  pageSize = 10,
}: Request): Promise<WarrantyTable> {
  const { domain } = commerceConfig.variables;
  try {
    const answer = await httpRequest(`${domain}/_v/private/graphql/v1?workspace=master`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ query, variables: { where: `plu=${plu}`, page, pageSize } }),
      reads: true,
    });
    // Awaited here so that a body that can't be parsed fails inside the `try`; a bare promise
    // would reject past the `catch`.
    return await answer.json();
  } catch (error) {
    console.error('🛑 Error en getGuarantee:', error);
    return { errors: error };
  }
}
