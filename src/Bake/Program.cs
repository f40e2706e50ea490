using System.Diagnostics;
using Bake;
using Bake.Figures;
using Bake.Sounds;
using Engine;
using Engine.Figures;

if (args is ["figure", var key, .. var rest])
{
    var job = new BakeJob(new ContentFolder(Path.GetFullPath("content"), []));
    try
    {
        var data = SkeletonPack.Read(key, FigureKind.Pack(key, job));
        foreach (var mistake in job.Mistakes)
            Console.Error.WriteLine(mistake.Message);
        var file = rest.Length > 0 && rest[^1].EndsWith(".png") ? rest[^1] : $"{key}.png";
        var animations = rest.Where(name => !name.EndsWith(".png")).ToList();
        if (animations.Count == 0)
            animations = data.Animations.ToList();
        FigureSheet.Save(data, animations, file, 0.5f);
        foreach (var name in animations)
            Console.WriteLine(FormattableString.Invariant($"{name}: {data.DurationOf(name):0.###} s"));
    }
    catch (ContentException mistake)
    {
        Console.Error.WriteLine(mistake.Message);
        return 1;
    }

    return 0;
}

if (args is ["sound", var recipeFile, var wavFile])
{
    try
    {
        var wave = SoundRecipe.Play(PlacedJson.Parse(File.ReadAllBytes(recipeFile), recipeFile), 1);
        File.WriteAllBytes(wavFile, wave.ToWav());
        Console.WriteLine(FormattableString.Invariant($"{wavFile}: {wave.Length / (double)Wave.Rate:0.00} s, loudness {wave.Loudness:0.000}"));
        return 0;
    }
    catch (ContentException mistake)
    {
        Console.Error.WriteLine(mistake.Message);
        return 1;
    }
}

// Without arguments: content/ below the current folder becomes baked/.
var baker = new Baker(Path.GetFullPath("content"), Path.GetFullPath("baked"), ContentKinds.All);
var watch = Stopwatch.StartNew();
var mistakes = baker.Run();
foreach (var mistake in mistakes)
    Console.Error.WriteLine($"{mistake.File}({mistake.Line}): error CONTENT: {mistake.Mistake}"); // the form that builds and editors know
if (baker.Made > 0)
    Console.WriteLine($"baked {baker.Made} of {baker.Things} in {watch.Elapsed.TotalSeconds:0.0} s");
return mistakes.Count == 0 ? 0 : 1;
