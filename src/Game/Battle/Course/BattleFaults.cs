using System.Diagnostics;

namespace Game.Battle;

/// <summary>
/// Reports what failed in a battle and was ended for it. The line names the object and the place in the code. The same fault of
/// the same class is reported only once, however many foes have it.
/// </summary>
public sealed class BattleFaults : SingletonData<BattleFaults>
{
    private readonly HashSet<(string Thing, Type Error)> told = [];

    /// <param name="thing">The object that failed, such as "skill BookSkill12".</param>
    public static void Report(string thing, Exception error)
    {
        if (!Instance.told.Add((thing, error.GetType())))
            return;

        var place = new StackTrace(error, true).GetFrames().FirstOrDefault(static frame => frame.GetFileName() != null);
        var file = place == null ? "" : $" ({Path.GetFileName(place.GetFileName())}:{place.GetFileLineNumber()})";
        Log.Error($"{thing}: {error.GetType().Name}: {error.Message.ReplaceLineEndings(" ")}{file}");
    }

    protected override void OnInit() { }
}
