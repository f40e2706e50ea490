namespace Bake.Sounds.Instruments;

/// <summary>The rush of air of a sleeve, a blade or a body. The pitch moves from the first to the second one.</summary>
internal sealed class Wind : Instrument
{
    public override double UsualPitch => 900;

    public override float[] Play(Note note, Random chance)
    {
        var sound = Silence(note.Length);
        var edge = new Filter(note.Pitch, 2.6);
        var body = new Filter(note.Pitch / 2, 1.1);
        for (var i = 0; i < sound.Length; i++)
        {
            var way = i / (double)sound.Length;
            // It approaches slower than it passes, so the loudest moment comes after the middle.
            var near = Math.Pow(Math.Sin(Math.PI * Math.Pow(way, 1.35)), 2.2);
            var pitch = note.Pitch * Math.Pow(note.EndPitch / note.Pitch, way);
            edge.Tune(pitch);
            body.Tune(pitch * 0.45);
            var noise = Noise(chance);
            edge.Feed(noise);
            body.Feed(noise);
            sound[i] = (float)((edge.Band * 1.5 + body.Band * 0.9) * near * note.Strength);
        }

        return sound;
    }
}
