namespace Game.Events;

/// <summary>An event around a trial of its own.</summary>
public abstract class EventTrialConfig : PointEventConfig
{
    /// <summary>The trial, as a <see cref="ChapterMode"/>.</summary>
    public int trial { get; private set; }

    /// <summary>The number of days of a run on which a player may enter the trial.</summary>
    public int maxDay { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        (trial, maxDay) = (parameters.intValue("trial"), parameters.intValue("maxDay"));
    }
}
