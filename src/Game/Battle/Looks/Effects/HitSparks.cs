namespace Game.Battle;

/// <summary>
/// Chooses the hits that show a spark. A late hero hits about twenty times a second, and all these sparks together would hide the foes.
/// </summary>
public sealed class HitSparks
{
    /// <summary>Seconds until the same place shows a spark of the same kind again.</summary>
    private const float Pause = 0.24f;

    /// <summary>Up to this distance it is the same place: about the width of a foe.</summary>
    private const float Near = 1.2f;

    private readonly List<(string Figure, Vector2 Place, float Left)> flying = [];

    /// <returns>Whether to show it.</returns>
    public bool Ask(string figure, Vector2 place)
    {
        foreach (var spark in flying)
        {
            if (spark.Figure == figure && Vector2.DistanceSquared(spark.Place, place) < Near * Near)
                return false;
        }

        flying.Add((figure, place, Pause));
        return true;
    }

    public void Update(float dt)
    {
        for (var i = flying.Count - 1; i >= 0; i--)
        {
            var spark = flying[i];
            if ((spark.Left -= dt) > 0)
                flying[i] = spark;
            else
                flying.RemoveAt(i);
        }
    }
}
