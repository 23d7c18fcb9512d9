// A way is a route with looser rules: each change takes up one point only. Ways are quick to find,
// and where there is no way there is no route.
import { getUnvisitedNeighborLines, sharedPoints, type LineNode } from './lineGraph';

/** A route that is being built outwards from one of its lines. */
export interface Draft {
  /** The origin and the target. */
  stations: string[];
  unreached: string[];
  /** Where it can still grow: one for each station that is unreached. */
  ends: LineNode[];
  lines: ReadonlySet<LineNode>;
  junctions: ReadonlySet<string>;
}

/** A line, or a point. */
type Step = LineNode | string;

export function waysOver(graph: LineNode[]) {
  const links = linksOf(graph);

  function stepsAfter(step: Step, { stations, unreached, lines, junctions }: Draft): Step[] {
    if (typeof step !== 'string' && !lines.has(step)) {
      const passed = stations.filter(station => step.value.has(station));
      if (passed.length > 1) return [];
      if (passed.length > 0) return passed.filter(station => unreached.includes(station));
    }
    return [...(links.get(step) ?? [])].filter(next =>
      typeof next === 'string'
        ? !junctions.has(next) && !stations.includes(next)
        : !lines.has(next),
    );
  }

  /**
   * All that an end can reach, nearest first. Where it meets the way that the other end has taken,
   * that one may turn off earlier and leave it the rest: the search goes on from its earlier steps.
   */
  function* explore(draft: Draft, end: LineNode, taken: Step[], cameFrom = new Map<Step, Step>()) {
    const places = new Map(taken.map((step, place) => [step, place]));
    const reached = new Set<Step>([end]);
    for (const step of reached) {
      yield step;
      for (const next of stepsAfter(step, draft)) {
        const place = places.get(next);
        for (const free of place === undefined ? [next] : taken.slice(0, place)) {
          if (!reached.has(free)) cameFrom.set(free, step);
          reached.add(free);
        }
      }
    }
  }

  return {
    *linesInReach(draft: Draft, end: LineNode, taken: Step[]) {
      for (const step of explore(draft, end, taken)) if (typeof step !== 'string') yield step;
    },

    /** The shortest way from an end to an unreached station. */
    wayOut(draft: Draft, end: LineNode, taken: Step[] = []) {
      const cameFrom = new Map<Step, Step>();
      for (const last of explore(draft, end, taken, cameFrom)) {
        if (typeof last !== 'string' || !draft.unreached.includes(last)) continue;

        const way: Step[] = [];
        for (let step: Step | undefined = last; step; step = cameFrom.get(step)) way.unshift(step);
        return way;
      }
      return undefined;
    },
  };
}

/** Joins neighbours by the busiest of their points, which other changes are likeliest to need. */
function linksOf(graph: LineNode[]) {
  const traffic = new Map<string, number>();
  for (const point of graph.flatMap(line => [...line.value]))
    traffic.set(point, (traffic.get(point) ?? 0) + 1);
  const byTraffic = (a: string, b: string) => traffic.get(b)! - traffic.get(a)! || (a < b ? -1 : 1);

  const links = new Map<Step, Set<Step>>();
  const link = (from: Step, to: Step) => links.set(from, (links.get(from) ?? new Set()).add(to));

  for (const line of graph) {
    for (const neighbor of getUnvisitedNeighborLines(line, graph, new Set())) {
      const point = sharedPoints(line, neighbor).sort(byTraffic)[0]!;
      link(line, point);
      link(point, line);
    }
  }
  return links;
}
