namespace Bake.Sounds;

/// <summary>Reverberation: eight feedback echoes, blurred by four more filters, slightly different on each side.</summary>
internal static class Reverb
{
    private const double Tail = 2.5;

    private static readonly int[] Echoes = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617];
    private static readonly int[] Smears = [556, 441, 341, 225];

    /// <param name="size">0 for a small room, 1 for a gorge.</param>
    /// <param name="share">Loudness of the reverberation relative to the sound.</param>
    public static void Apply(Wave wave, double size, double share)
    {
        if (share <= 0)
            return;

        wave.Extend(wave.Length + (int)(Tail * (0.3 + size) * Wave.Rate));
        var input = new double[wave.Length];
        for (var i = 0; i < input.Length; i++)
            input[i] = (wave.Left[i] + wave.Right[i]) / 2;
        var sides = new[] { (wave.Left, 0), (wave.Right, 23) };
        Parallel.ForEach(sides, side => AddRoom(input, side.Item1, side.Item2, 0.72 + 0.24 * size, share));
    }

    private static void AddRoom(double[] input, List<float> output, int spread, double feedback, double share)
    {
        var room = new double[input.Length];
        foreach (var length in Echoes)
        {
            var echo = new double[length + spread];
            var dull = 0.0;
            for (int i = 0, at = 0; i < input.Length; i++, at = at + 1 == echo.Length ? 0 : at + 1)
            {
                var heard = echo[at];
                dull = heard * 0.7 + dull * 0.3; // walls swallow the bright part first
                echo[at] = input[i] + dull * feedback;
                room[i] += heard;
            }
        }

        foreach (var length in Smears)
        {
            var smear = new double[length + spread];
            for (int i = 0, at = 0; i < room.Length; i++, at = at + 1 == smear.Length ? 0 : at + 1)
            {
                var heard = smear[at];
                smear[at] = room[i] + heard * 0.5;
                room[i] = heard - room[i];
            }
        }

        var thin = new Filter(180); // a rumbling room would cover the drums
        for (var i = 0; i < room.Length; i++)
        {
            thin.Feed(room[i] * 0.12 * share);
            output[i] += (float)thin.High;
        }
    }
}
