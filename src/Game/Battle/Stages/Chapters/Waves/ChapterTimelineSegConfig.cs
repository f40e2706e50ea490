namespace Game.Battle;

/// <summary>Additional foes in bosses' stages and in trials, from a certain stage or level on.</summary>
public sealed partial class ChapterTimelineSegConfig : NSConfigObject
{
    /// <summary>The first stage, or level of a trial, for which this counts.</summary>
    [Read] public int startWave { get; private set; }

    [Read] public int timeline { get; private set; }

    public ChapterTimelineConfig? timelineConfig { get; private set; }

    public void reload(ISimpleChapterConfigRoot configRoot)
    {
        timelineConfig = configRoot.timeline.GetValueOrDefault(timeline);
        if (timelineConfig == null)
            Log.Error($"bornTimeLine:{timeline} is null");
    }
}
