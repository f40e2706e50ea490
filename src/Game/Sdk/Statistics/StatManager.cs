namespace Game.Sdk;

/// <summary>
/// Statistics of how the game is played. Each event goes to three back ends, which write those that concern them into the player's
/// own folder. The events are in StatManager.Events.cs.
/// </summary>
public sealed partial class StatManager : Singleton<StatManager>
{
    private readonly OrderedDictionary<string, StatObject> _statObjs = [];
    private double lastOpenTime;

    /// <summary>Adds a back end. It gets events after those that were added before.</summary>
    public void Add(string key, StatObject backEnd)
    {
        backEnd.onInit();
        _statObjs[key] = backEnd;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Add(StatName.Attribution, new AfStatObject());
        Add(StatName.Mobile, new FbStatObject());
        Add(StatName.Events, new SSStatObject());
    }

    protected override void OnAppFocus(bool focused)
    {
        if (focused)
            lastOpenTime = Time.SinceStart;
    }

    protected override void OnAppQuit()
    {
        gt_game_logout((int)(Time.SinceStart - lastOpenTime), LogoutMethod.Kill);
        Report(static backEnd => backEnd.dispose());
        base.OnAppQuit();
    }

    /// <summary>An exception in one back end affects neither the others nor the caller.</summary>
    private static void Report(Action<StatObject> report)
    {
        if (Instance is not { } manager)
            return;

        foreach (var backEnd in manager._statObjs.Values)
            Guard.Run(report, backEnd, "a back end of the statistics");
    }
}
