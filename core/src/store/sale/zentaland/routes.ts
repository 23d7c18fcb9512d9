// A route is a chain of lines between two stations. Only its first line passes the one and only its
// last line the other, no line comes twice, and no point serves for two changes. A change takes up
// all the points that its two lines share.
import { getUnvisitedNeighborLines, sharedPoints, type LineNode } from './lineGraph';

/** A route that is being built outwards from one of its lines. */
interface Draft {
  stations: string[];
  lines: ReadonlySet<LineNode>;
  junctions: ReadonlySet<string>;
  /** Where it can still grow: as many as there are stations left to reach. */
  ends: LineNode[];
  unreached: string[];
}

/** A line, or a point of one. */
type Step = LineNode | string;

/** Gives a function that finds one route over a given line, if there is any. */
export function routeFinder(graph: LineNode[]) {
  const linesAt = new Map<string, LineNode[]>();
  for (const line of graph)
    for (const point of line.value) linesAt.set(point, [...(linesAt.get(point) ?? []), line]);

  function complete(draft: Draft): Iterable<LineNode> | undefined {
    const [end, otherEnd] = draft.ends;
    if (!end) return draft.lines;

    // Without two separate ways out, no choice of lines will do: that keeps the search short.
    const way = wayOut(draft, end, []);
    if (!way || (otherEnd && !wayOut(draft, otherEnd, way))) return undefined;

    const choices = getUnvisitedNeighborLines(end, graph, draft.lines);
    choices.sort((a, b) => Number(way.includes(b)) - Number(way.includes(a)));
    for (const line of choices) {
      const longer = grown(draft, end, line);
      const route = longer && complete(longer);
      if (route) return route;
    }
    return undefined;
  }

  /**
   * The shortest way from an end to a station that is still to reach, as if a change took up one
   * point only. Where it meets the way `taken` by the other end, that one may give way: the search
   * goes on from any of its earlier steps.
   */
  function wayOut(draft: Draft, end: LineNode, taken: Step[]) {
    const cameFrom = new Map<Step, Step | undefined>([[end, undefined]]);

    for (const step of cameFrom.keys()) {
      if (typeof step === 'string' && draft.unreached.includes(step)) return wayTo(step, cameFrom);

      for (const next of stepsAfter(step, draft)) {
        const place = taken.indexOf(next);
        for (const free of place < 0 ? [next] : taken.slice(0, place))
          if (!cameFrom.has(free)) cameFrom.set(free, step);
      }
    }
    return undefined;
  }

  function stepsAfter(step: Step, { stations, lines, junctions, unreached }: Draft): Step[] {
    if (typeof step === 'string') return linesAt.get(step)!.filter(line => !lines.has(line));

    const passed = lines.has(step) ? [] : stationsOn(step, stations);
    if (passed.length > 0)
      return passed.length === 1 && unreached.includes(passed[0]!) ? passed : [];
    return [...step.value].filter(point => !junctions.has(point) && !stations.includes(point));
  }

  return (line: LineNode, ...stations: [string, string]) => {
    const unreached = stations.filter(station => !line.value.has(station));
    const ends = unreached.map(() => line);
    return complete({ stations, lines: new Set([line]), junctions: new Set(), ends, unreached });
  };
}

const stationsOn = (line: LineNode, stations: string[]) =>
  stations.filter(station => line.value.has(station));

/** The draft with a change from its first end to this line, unless that breaks a rule. */
function grown(draft: Draft, end: LineNode, line: LineNode): Draft | undefined {
  const junction = sharedPoints(end, line);
  const [reached, alsoReached] = stationsOn(line, draft.stations);
  if (junction.some(point => draft.junctions.has(point))) return undefined;
  if (reached && (alsoReached || !draft.unreached.includes(reached))) return undefined;

  return {
    stations: draft.stations,
    lines: new Set(draft.lines).add(line),
    junctions: new Set([...draft.junctions, ...junction]),
    // The ends take turns, so that a dead end on either side shows early.
    ends: [...draft.ends.slice(1), ...(reached ? [] : [line])],
    unreached: draft.unreached.filter(station => station !== reached),
  };
}

function wayTo(last: Step, cameFrom: Map<Step, Step | undefined>) {
  const way: Step[] = [];
  for (let step: Step | undefined = last; step; step = cameFrom.get(step)) way.unshift(step);
  return way;
}
