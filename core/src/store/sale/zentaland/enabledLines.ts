import { computeGraph, type LineNode, type Speeds } from './lineGraph';
import { routeFinder } from './routes';

/** The lines that lie on some route from the origin to a target, and the stations along them. */
export function getAllEnabledLinesAndStationsFromOrigin(
  origin: string,
  targets: string[],
  linesIds: readonly string[],
  speeds: Speeds,
) {
  const graph = computeGraph(linesIds, speeds);
  const routeOver = routeFinder(graph, origin, new Set(targets));
  const enabled = new Set<LineNode>();

  // Routes multiply with every loop in the network. One is enough to enable a line.
  for (const line of graph) {
    if (!enabled.has(line)) for (const taken of routeOver(line) ?? []) enabled.add(taken);
  }

  const enabledStationsUics = new Set([...targets, origin]);
  const points = [...enabled].flatMap(line => [...line.value]);
  return {
    enabledLinesIds: new Set([...enabled].map(line => line.id)),
    enabledStationsUics,
    grayedStationsUics: new Set(points.filter(point => !enabledStationsUics.has(point))),
  };
}
