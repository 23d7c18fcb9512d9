// A route is a chain of lines from the origin to a target. Only its first line touches the origin
// and only its last line the target. No line is used twice, and no point is used for two changes. A
// change uses all the points that its two lines share.
import { getUnvisitedNeighborLines, sharedPoints, type LineNode } from './lineGraph';
import { waysOver, type Draft } from './ways';

/** Returns a function that finds one route over a given line, if there is any. */
export function routeFinder(graph: LineNode[], origin: string, targets: ReadonlySet<string>) {
  const { linesInReach, wayOut } = waysOver(graph);

  function complete(draft: Draft): Iterable<LineNode> | undefined {
    const [end, otherEnd] = draft.ends;
    if (!end) return draft.lines;

    // Without two disjoint ways no route can exist. This check prunes the search.
    const way = wayOut(draft, end);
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

  return (line: LineNode) => {
    const fromOrigin = draftOf(line, [origin]);
    const way = line.value.has(origin) ? [] : wayOut(fromOrigin, line);
    if (!way) return undefined;

    const tried = new Set<string>();
    for (const { value: points } of linesInReach(fromOrigin, line, way)) {
      for (const point of points) {
        if (!targets.has(point) || tried.has(point)) continue;
        tried.add(point);
        const route = complete(draftOf(line, [origin, point]));
        if (route) return route;
      }
    }
    return undefined;
  };
}

function draftOf(line: LineNode, stations: string[]): Draft {
  const unreached = stations.filter(station => !line.value.has(station));
  const ends = unreached.map(() => line);
  return { stations, unreached, ends, lines: new Set([line]), junctions: new Set() };
}

/** The draft with a change from its first end to this line, unless that breaks a rule. */
function grown(draft: Draft, end: LineNode, line: LineNode): Draft | undefined {
  const junction = sharedPoints(end, line);
  const [reached, alsoReached] = draft.stations.filter(station => line.value.has(station));
  if (junction.some(point => draft.junctions.has(point))) return undefined;
  if (reached && (alsoReached || !draft.unreached.includes(reached))) return undefined;

  return {
    stations: draft.stations,
    unreached: draft.unreached.filter(station => station !== reached),
    // The two ends grow in turn, so that a dead end on either side is found early.
    ends: [...draft.ends.slice(1), ...(reached ? [] : [line])],
    lines: new Set(draft.lines).add(line),
    junctions: new Set([...draft.junctions, ...junction]),
  };
}
