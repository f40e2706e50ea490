using System.Numerics;

namespace Engine.Collision;

/// <summary>Moves all agents together, so that none has an advantage by its place in the list.</summary>
internal static class PathAgents
{
    /// <summary>How far agents look ahead, in seconds: they avoid each other only when they are about to touch.</summary>
    private const float Foresight = 0.02f;

    /// <summary>Units per second at which an agent moves away from another one on the same spot.</summary>
    private const float DriftSpeed = 3;

    private static readonly List<PathAgent> Agents = [];
    private static readonly List<int> Near = [];
    private static Vector2[] velocities = new Vector2[64];

    // Positions of the agents from left to right, and the agents in that order: each looks at its neighbours only.
    private static float[] places = new float[64];
    private static int[] standing = new int[64];
    private static float sight;

    public static void Add(PathAgent agent) => Agents.Add(agent);

    public static void Remove(PathAgent agent) => Agents.Remove(agent);

    public static void Step()
    {
        if (velocities.Length < Agents.Count)
            (velocities, places, standing) = (new Vector2[Agents.Count * 2], new float[Agents.Count * 2], new int[Agents.Count * 2]);
        LookAround();
        for (var i = 0; i < Agents.Count; i++)
            velocities[i] = Agents[i].IsFree ? GiveWay(i) : Agents[i] is { CanMove: true, MakesRoom: true } ? MakeRoom(i) : Vector2.Zero;
        for (var i = 0; i < Agents.Count; i++)
        {
            if (Agents[i].IsFree)
                Agents[i].Walk(velocities[i]);
            else
                Agents[i].Drift(velocities[i]);
        }
    }

    public static void Reset() => PathAgent.WalkableArea = null;

    private static void LookAround()
    {
        sight = 0;
        for (var i = 0; i < Agents.Count; i++)
        {
            var agent = Agents[i];
            agent.Look();
            (places[i], standing[i]) = (agent.Place.X, i);
            sight = Math.Max(sight, 2 * (agent.Radius + agent.ElbowRoom + Math.Abs(agent.MaxSpeed) * Foresight));
        }

        Array.Sort(places, standing, 0, Agents.Count);
    }

    /// <summary>All agents that may be in the way, the oldest first: sums must come out the same in whatever order they stand.</summary>
    private static List<int> NeighboursOf(int index)
    {
        var x = Agents[index].Place.X;
        var at = Array.BinarySearch(places, 0, Agents.Count, x);
        while (at > 0 && places[at - 1] >= x - sight)
            at--;

        Near.Clear();
        for (; at < Agents.Count && places[at] <= x + sight; at++)
        {
            if (standing[at] != index)
                Near.Add(standing[at]);
        }

        Near.Sort();
        return Near;
    }

    /// <summary>Velocity away from overlapping agents: the deeper the overlap, the faster.</summary>
    private static Vector2 MakeRoom(int index)
    {
        var agent = Agents[index];
        var velocity = Vector2.Zero;
        foreach (var i in NeighboursOf(index))
        {
            var way = agent.Place - Agents[i].Place;
            var reach = agent.Radius + agent.ElbowRoom + Agents[i].Radius + Agents[i].ElbowRoom;
            var distance = way.Length();
            if (distance >= reach)
                continue;

            var away = distance > 1e-4f ? way / distance : new Vector2(i > index ? -1 : 1, 0);
            velocity += away * (DriftSpeed * (1 - distance / reach));
        }

        return velocity;
    }

    private static Vector2 GiveWay(int index)
    {
        var agent = Agents[index];
        var velocity = agent.Wish;
        foreach (var i in NeighboursOf(index))
        {
            var other = Agents[i];
            var way = other.Place - agent.Place;
            var reach = agent.Radius + other.Radius;
            var room = reach + (agent.MaxSpeed + other.MaxSpeed) * Foresight;
            if (way.LengthSquared() >= room * room)
                continue;

            var distance = way.Length();
            // On exactly the same spot the older agent goes left and the younger one right.
            var toward = distance > 1e-4f ? way / distance : new Vector2(i > index ? 1 : -1, 0);
            var tooFast = Vector2.Dot(agent.Wish - other.Wish, toward) - (distance - reach) / Foresight;
            if (tooFast > 0)
                velocity -= toward * (other.IsFree ? tooFast / 2 : tooFast);
        }

        return velocity;
    }
}
