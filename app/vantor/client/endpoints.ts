export interface RestEndpoint {
  /** Appended to the main domain. */
  basePath: string;
  /** Dot-separated path to the data in the response body; empty for the whole body. */
  responseDataPath: string;
  responseTransformer?: (response: Response) => Promise<unknown>;
}

/** The parts of the server's REST interface that a GraphQL field can be fetched from. */
export const restEndpoints = {
  base: { basePath: '', responseDataPath: '' },
} satisfies Record<string, RestEndpoint>;
