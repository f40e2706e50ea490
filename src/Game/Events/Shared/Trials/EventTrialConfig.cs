namespace Game.Events;

/// <summary>An event around a trial of its own.</summary>
public abstract partial class EventTrialConfig : PointEventConfig
{
    /// <summary>The trial, as a <see cref="ChapterMode"/>.</summary>
    [Read] public ChapterMode trial { get; private set; }

    /// <summary>The number of days of a run on which a player may enter the trial.</summary>
    [Read] public int maxDay { get; private set; }
}
