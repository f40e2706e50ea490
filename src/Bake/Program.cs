using System.Diagnostics;
using System.Text;
using Bake;
using Bake.Figures;
using Bake.Screens;
using Bake.Sounds;
using Engine;

Console.OutputEncoding = Encoding.UTF8; // Windows' own alphabet may lack Chinese
try
{
    switch (args)
    {
        case ["figure", var key, .. var rest]:
            FigureSheet.Run(key, rest);
            return 0;
        case ["figures", .. var words]:
            FigureLineUp.Run(words);
            return 0;
        case ["sound", var recipe, var recording]:
            SoundRecipe.Run(recipe, recording);
            return 0;
        case ["undrawn"]:
            // Lists the pictures that still have to be drawn.
            Console.WriteLine(string.Join('\n', new ScreenCheck(new ContentFolder(Path.GetFullPath("content"), [])).FindUndrawn()));
            return 0;
    }
}
catch (ContentException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 1;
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
