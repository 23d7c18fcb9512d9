export interface LineNode {
  /** "line-gv-" for high speed or "line-tc-" for classic speed, then its points joined by "-". */
  id: string;
  /** The codes of its stations and junctions. */
  value: Set<string>;
  /** The ids of the lines that share a point with it. */
  neighbors: string[];
}

export interface Speeds {
  canClassicSpeed: boolean;
  canHighSpeed: boolean;
}

export function computeGraph(linesIds: readonly string[], speeds: Speeds): LineNode[] {
  const lines = linesIds
    .filter(id => runsAt(id, speeds))
    .map(id => ({ id, points: id.replace('line-tc-', '').replace('line-gv-', '').split('-') }));

  return lines.map(({ id, points }) => {
    const value = new Set(points);
    const met = lines.filter(
      other => other.id !== id && other.points.some(point => value.has(point)),
    );
    return { id, value, neighbors: met.map(other => other.id) };
  });
}

function runsAt(id: string, { canClassicSpeed, canHighSpeed }: Speeds) {
  if (canClassicSpeed && canHighSpeed) return true;
  return id.includes(canClassicSpeed ? '-tc-' : '-gv-');
}

export const getUnvisitedNeighborLines = (
  node: LineNode,
  graph: LineNode[],
  visited: ReadonlySet<LineNode>,
) =>
  node.neighbors
    .map(id => {
      const neighbor = graph.find(line => line.id === id);
      if (!neighbor) throw new Error('graph is malconstructed');
      return neighbor;
    })
    .filter(neighbor => !visited.has(neighbor));

export const sharedPoints = (line: LineNode, other: LineNode) =>
  [...line.value].filter(point => other.value.has(point));
