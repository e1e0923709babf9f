import { LoadFailure } from '../Failure/LoadFailure';

interface PageFailureProps {
  /** What the customer can do, or should know. */
  text?: string;
  retry: () => void;
}

/** Stands in the place of a page that didn't come. */
export const PageFailure = (props: PageFailureProps) => (
  <LoadFailure fillsScreen title="No pudimos abrir esta página" {...props} />
);
