import { buildSchema, graphql, Kind, parse } from 'graphql';

import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import type { Answer, Call } from '../http/types';
import { areas } from './areas';

const frame = /* GraphQL */ `
  type Query
  type Mutation

  "Any JSON value."
  scalar Json

  "Names the app of the platform that answers. Here one answers for all of them."
  directive @context(provider: String, sender: String) on FIELD | QUERY | MUTATION
  "Names a document that the platform knows by heart. This server reads the document instead."
  directive @runtimeMeta(hash: String) on FIELD | QUERY | MUTATION
`;

export const schema = buildSchema([frame, ...areas.map((area) => area.schema)].join('\n'));
const resolvers = Object.assign({}, ...areas.map((area) => area.resolvers));

/** Answers a GraphQL document. One that asks for something that the platform lacks is refused as a whole. */
export async function answerGraphQL(call: Call): Promise<Answer> {
  const result = await graphql({
    schema,
    source: String(call.body?.query),
    rootValue: resolvers,
    contextValue: call,
    variableValues: call.body?.variables,
  });
  for (const { message, originalError } of result.errors ?? []) {
    // A refusal is an answer like others.
    if (!(originalError instanceof Refusal)) console.warn(`GraphQL: ${message}`);
  }
  return json(result, result.data === undefined ? 400 : 200);
}

/** The first field that a document asks for. It names the request, since operation names repeat or are missing. */
export function topField(query: unknown): string | undefined {
  if (typeof query !== 'string') return undefined;
  try {
    for (const definition of parse(query).definitions) {
      if (definition.kind !== Kind.OPERATION_DEFINITION) continue;
      const [field] = definition.selectionSet.selections;
      return field?.kind === Kind.FIELD ? field.name.value : undefined;
    }
  } catch {
    // The answer will say what is wrong with it.
  }
  return undefined;
}
