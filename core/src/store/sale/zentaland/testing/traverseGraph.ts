import { getUnvisitedNeighborLines, sharedPoints, type LineNode } from '../lineGraph';

/** Brute force: follows every route from a line. Clearly correct, but too slow with many loops. */
export function traverseGraph(
  graph: LineNode[],
  origin: string,
  targets: string[],
  line: LineNode,
  visited: LineNode[] = [],
  usedJunctions: string[] = [],
): LineNode[] {
  const path = [...visited, line];
  const remaining = targets.filter(target => !line.value.has(target));

  const beyond = getUnvisitedNeighborLines(line, graph, new Set(path)).flatMap(next => {
    const junction = sharedPoints(line, next);
    if (next.value.has(origin) || junction.some(point => usedJunctions.includes(point))) return [];
    return traverseGraph(graph, origin, remaining, next, path, [...usedJunctions, ...junction]);
  });

  const isOfUse = remaining.length < targets.length || beyond.length > 0;
  return isOfUse ? [...new Set([line, ...beyond])] : [];
}

export const linesOfAllRoutes = (graph: LineNode[], origin: string, targets: string[]) =>
  new Set(
    graph
      .filter(line => line.value.has(origin))
      .flatMap(line => traverseGraph(graph, origin, targets, line))
      .map(line => line.id),
  );
