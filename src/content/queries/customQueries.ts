/** The GraphQL documents of the chain's own; one takes the place of a default document of its name. */
const customQueries = {};

export default customQueries;
