namespace Game.UI;

/// <summary>The offsets of a shaking element for each thirtieth of a second.</summary>
internal static class ShakeTable
{
    private const float StepsPerSecond = 30;

    public static readonly float[] Hurt = [0, 0.2f, -0.08f, 0.05f, 0];
    public static readonly float[] Dead = [0, 0.35f, -0.12f, 0.06f, 0];
    public static readonly float[] Dead2 = [0, 0.35f, -0.12f, 0.06f, 0];

    /// <summary>Fills an empty sequence. However it ends, the element returns to its place.</summary>
    public static void Run(TweenSequence shake, float[] table, bool byX, Vector2 place, Action<Vector2> moveTo)
    {
        shake.Wait(table.Length / StepsPerSecond);
        shake.OnUpdate = () =>
        {
            var off = table[Math.Min((int)(shake.Elapsed * StepsPerSecond + 0.01f), table.Length - 1)];
            moveTo(place + (byX ? new Vector2(off, 0) : new Vector2(0, off)));
        };
        shake.OnStopped = () => moveTo(place);
    }
}
