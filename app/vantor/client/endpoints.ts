export interface RestEndpoint {
  /** Follows the main domain. */
  basePath: string;
  /** Where in the body the data lies, as names joined by dots; empty for the whole body. */
  responseDataPath: string;
  responseTransformer?: (response: Response) => Promise<unknown>;
}

/** The parts of the server's REST interface that a GraphQL field can be fetched from. */
export const restEndpoints = {
  base: { basePath: '', responseDataPath: '' },
} satisfies Record<string, RestEndpoint>;
